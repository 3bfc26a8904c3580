/** @jest-environment node */
import { request } from 'node:http'
import { MOST_CONTACTS } from 'app/api/records/limits'
import { type RunningServer, startServer } from './app'
import { localServer } from './local/client'
import { form } from './routes/rights/right'
import { signIn } from './testing/sign-in'

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(() => server.stop())

const MB = 1024 * 1024

/** Each request has its own connection: the server may close one whose body it refused. */
const send = (method: string, path: string, headers = {}, body = '', hasMore = false) =>
  new Promise<number | undefined>((resolve, reject) => {
    const asked = request(server.url + path, { method, headers, agent: false }, (answer) => {
      answer.resume()
      resolve(answer.statusCode)
      if (hasMore) asked.destroy()
    })
    asked.on('error', reject)
    if (hasMore) asked.write(body)
    else asked.end(body)
  })

const lists = `[${'[],'.repeat(MB / 3)}[]]`
const inChunks = { 'transfer-encoding': 'chunked' }
const asForm = { 'content-type': 'multipart/form-data; boundary=here' }

test.each([
  ['lists', {}, lists],
  ['lists in chunks', inChunks, lists],
  ['empty form fields', asForm, '--here\r\ncontent-disposition: form-data; name="a"\r\n\r\n\r\n'.repeat(MB / 50)],
  [
    'lists that pose as a file',
    asForm,
    `--here\r\ncontent-disposition: form-data; name="a"; x="filename"\r\n\r\n${lists}\r\n--here--\r\n`,
  ],
  ['lists that are called a form', { 'content-type': 'multipart/form-data; boundary="a"; boundary=here' }, lists],
])('a megabyte of %s is refused before it is parsed', async (_, headers, body) => {
  const length = headers === inChunks ? {} : { 'content-length': body.length }
  const answers = ['POST', 'PATCH', 'DELETE'].map((method) =>
    send(method, '/api/login', { ...length, ...headers }, body),
  )
  expect(await Promise.all(answers)).toEqual([413, 413, 413])
})

test.each([
  ['without a token', {}, 413],
  ['with an old token', { 'tolva-token': 'old' }, 401],
])('a file upload %s is rejected before it has arrived', async (_, token, status) => {
  const headers = { ...asForm, ...token }
  const start = '--here\r\ncontent-disposition: form-data; name="image"; filename="a"\r\n\r\n'
  const answers = [
    send('POST', '/api/upload-profile-pic', { ...headers, 'content-length': 300 * MB }, start, true),
    send('POST', '/api/upload-profile-pic', { ...headers, ...inChunks }, start + ' '.repeat(MB), true),
  ]
  expect(await Promise.all(answers)).toEqual([status, status])
})

test('the log keeps only the length of a long body', async () => {
  await send('POST', '/api/login', {}, lists.slice(0, MB / 2))
  expect((await localServer(server.url).requests()).at(-1)?.body).toEqual({ length: MB / 2 })
})

test.each([
  ['GET', {}],
  ['GET', inChunks],
  ['GET', asForm],
  ['POST', {}],
  ['POST', inChunks],
  ['POST', { 'content-type': 'multipart/form-data' }],
  ['DELETE', {}],
  ['DELETE', { 'content-type': 'application/json' }],
])('a %s without a body gets through with the headers %j', async (method, headers) => {
  expect(await send(method, '/api/users/me', headers)).toBe(401)
})

test('the largest bodies of the app get through: a full address book, and files', async () => {
  const ask = await signIn(server.url, 'ana')
  const contact = {
    first_name: 'Wolfeschlegel',
    last_name: '山田'.repeat(20),
    showNumber: false,
    phone_country_code: '1',
  }
  const contacts = Array.from({ length: MOST_CONTACTS }, (_, at) => ({
    ...contact,
    phone_number: `${2015550000 + at}`,
  }))
  expect(await ask('POST /upload-contacts', { contacts })).toMatchObject({ status: 200 })
  expect(
    await ask('POST /upload-profile-pic', form({ image: new File([new Uint8Array(20 * MB)], 'a') })),
  ).toMatchObject({
    code: 'PICTURE_TOO_LARGE',
  })
})
