import { type RunningServer, startServer } from './app'
import { localServer } from './local/client'
import { deletePerson, personNamed } from './world/people'
import { signInAs } from './world/sessions'

let server: RunningServer
beforeAll(async () => (server = await startServer()))
afterAll(() => server.stop())

const tokenOf = (name: string) => signInAs(server.world(), personNamed(server.world(), name) as never).token
const send = async (token: string, key: string | undefined, text = 'GG', path = '/user-media') => {
  const body = new FormData()
  body.set('text', text)
  const headers = { 'tolva-token': token, ...(key && { 'idempotency-key': key }) }
  const answer = await fetch(`${server.url}/api${path}`, { method: 'POST', headers, body })
  return { status: answer.status, ...((await answer.json()) as { id?: string; text?: string }) }
}

test('an idempotency key repeated by one user returns the first response, even for another text', async () => {
  const ana = tokenOf('ana')
  const [first, same] = await Promise.all([send(ana, 'a'), send(ana, 'a')])
  expect(first.status).toBe(200)
  expect(same).toEqual(first)
  expect((await send(tokenOf('ana'), 'a', 'WP')).id).toBe(first.id)
  const others = await Promise.all([send(ana, 'b'), send(ana, undefined), send(tokenOf('ben'), 'a')])
  expect(new Set([first, ...others].map(({ id }) => id)).size).toBe(4)
})

test('repeated requests count once towards a limit', async () => {
  const cara = tokenOf('cara')
  for (let at = 0; at < 30; at++) await send(cara, 'again')
  expect((await send(cara, 'another')).status).toBe(200)
})

test('a rejected request is handled again, and a lost response is repeated', async () => {
  const ana = tokenOf('ana')
  expect((await send(ana, 'c', '')).status).toBe(400)
  const local = localServer(server.url)
  await local.fail({ method: 'POST', path: '/user-media', status: 504, afterwards: true })
  expect((await send(ana, 'c', 'one')).status).toBe(504)
  expect(await send(ana, 'c', 'two')).toMatchObject({ status: 200, text: 'one' })
})

test('reads get a new response, and a repeated response omits the names of deleted users', async () => {
  const headers = { 'tolva-token': tokenOf('ana'), 'idempotency-key': 'd', 'content-type': 'application/json' }
  const request = async (method: string, path: string, given?: object) => {
    const answer = await fetch(`${server.url}/api${path}`, { method, headers, body: JSON.stringify(given) })
    return answer.text()
  }
  const open = () => request('POST', '/dm-contexts', { userIds: ['user-ben', 'user-cara'] })
  const first = await open()
  expect(first).toContain('"username":"ben"')
  expect(await request('GET', '/friends')).toContain('"ben"')
  deletePerson(server.world(), personNamed(server.world(), 'ben') as never)
  const again = await open()
  expect(again).not.toMatch(/\bben\b(?<!user-ben)/)
  expect(JSON.parse(again)).toMatchObject({ id: JSON.parse(first).id, users: [{}, {}, {}] })
  expect(await request('GET', '/friends')).not.toContain('"ben"')
})

test('a response too deeply nested to search for a deleted user’s name is forgotten, without a crash', async () => {
  const headers = { 'tolva-token': tokenOf('ana'), 'idempotency-key': 'e', 'content-type': 'application/json' }
  const save = async (settings: string) => {
    const body = `{"settings":${settings}}`
    return (await fetch(`${server.url}/api/user-settings/any`, { method: 'PATCH', headers, body })).text()
  }
  const deep = '['.repeat(3500) + ']'.repeat(3500)
  expect((await save(`{"friend":"user-cara","deep":${deep}}`)).length).toBeGreaterThan(7000)
  deletePerson(server.world(), personNamed(server.world(), 'cara') as never)
  expect((await save('{"deep":0}')).length).toBeLessThan(100)
})
