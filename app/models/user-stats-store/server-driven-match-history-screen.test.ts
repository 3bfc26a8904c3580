import { until } from 'app/utils/testing/until'
import { startStores } from '../testing/start-stores'

let app: Awaited<ReturnType<typeof startStores>>
beforeAll(async () => {
  app = await startStores()
  await app.local.reset('full')
  await app.signIn('ana')
})
afterAll(() => app.stop())

const GAME = 'cls0mm1kc03aj0qnuaahh10tw'
const PATH = `/server-driven-ui/${GAME}/user-ana/match-history`
const losses = { result: [2] }

test('matches with different filters are never mixed in one list, and none is listed twice', async () => {
  await app.local.fail({ method: 'GET', path: `${PATH}-highlights`, status: 500 })
  const page = app.stores.navigationStore.getOrCreateServerDrivenMatchHistoryScreen('key', GAME, 'user-ana')
  await until(() => page.history.length === 20)
  const all = page.history.map(({ matchId }) => matchId)

  await app.local.fail({ method: 'GET', path: PATH, status: 500 })
  await page.fetchMatchHistoryRows({ filters: losses })
  expect(page.history.map(({ matchId }) => matchId)).toEqual(all)
  await page.fetchMatchHistoryRows({ refresh: false, filters: losses })
  const colors = () => new Set(page.history.map(({ backgroundColor }) => backgroundColor))
  expect([page.history.length, colors().size]).toEqual([20, 1])

  await app.local.fail({ method: 'GET', path: PATH, delayMs: 300 })
  const nextPage = page.fetchMatchHistoryRows({ refresh: false, filters: losses })
  await page.fetchMatchHistoryRows()
  expect(await nextPage).toEqual({ kind: 'stale' })
  expect(page.history.map(({ matchId }) => matchId)).toEqual(all)

  // A match played meanwhile moves the others to the next page.
  page.pagination.setOffset(19)
  await page.fetchMatchHistoryRows({ refresh: false })
  expect(page.history).toHaveLength(39)

  await until(() => page.highlights.length > 0)
})
