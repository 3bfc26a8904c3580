/** @jest-environment node */
import { type RunningServer, startServer } from '../app'
import { CODE } from '../world/people'

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(() => server.stop())

const request = async (path: string, token = '', method = 'GET', body?: object) => {
  const headers = { 'tolva-token': token, 'content-type': 'application/json' }
  const answer = await fetch(`${server.url}/api${path}`, { method, headers, body: JSON.stringify(body) })
  return { status: answer.status, ...(await answer.json()) }
}

test('only current members of a conversation can join its voice call', async () => {
  const signIn = async (username: string) =>
    (await request('/login', '', 'POST', { username, password: CODE })).token as string
  const [ana = '', ben = '', cara = ''] = await Promise.all(['ana', 'ben', 'cara'].map(signIn))
  const lobby = await request('/lobby', ana, 'POST')
  await request(`/lobby/${lobby.id}/join`, ben, 'POST')
  const conversation = await request(`/lobby/${lobby.id}/dm-context`, ana)
  const paths = ['join-voice-token', 'voice-users'].map((end) => `/dm-contexts/${conversation.id}/${end}`)
  const ask = async (token: string) => Promise.all(paths.map(async (path) => (await request(path, token)).status))

  expect([await ask(ana), await ask(ben), await ask(cara)]).toEqual([
    [200, 200],
    [200, 200],
    [403, 403],
  ])
  await request('/lobby-users/user-ben/kick', ana, 'POST')
  expect(await ask(ben)).toEqual([403, 403])
})
