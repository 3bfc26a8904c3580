import { type RunningServer, startServer } from '../app'
import type { PictureKind } from './draw-picture'

let server: RunningServer
beforeAll(async () => {
  server = await startServer()
})
afterAll(() => server.stop())

const get = (path: string) => fetch(`${server.url}/pictures/${path}`)

test('each kind of picture is stable for an id, and differs between ids', async () => {
  const kinds: PictureKind[] = ['portraits', 'emblems', 'badges', 'banners', 'events', 'posts']
  for (const kind of kinds) {
    const [one, again, other] = await Promise.all(
      ['a', 'a', 'b'].map(async (id) => Buffer.from(await (await get(`${kind}/${id}`)).arrayBuffer())),
    )
    expect(one?.subarray(0, 3).toString('hex')).toBe(kind === 'badges' ? '89504e' : 'ffd8ff')
    expect(one?.equals(again as Buffer)).toBe(true)
    expect(one?.equals(other as Buffer)).toBe(false)
  }
})

test('an unknown picture returns 404', async () => {
  expect((await get('game-icons/no-such-game')).status).toBe(404)
  expect((await get('constructor/a')).status).toBe(404)
})
