import { startStores } from '../testing/start-stores'
import { PGAScorecardModel } from './golf-records'

let app: Awaited<ReturnType<typeof startStores>>
beforeAll(async () => {
  app = await startStores()
  await app.local.reset('full')
  await app.signIn('ana')
})
afterAll(() => app.stop())

const PATH = '/user/user-ana/stats/pga2k23/round-history'
const skins = { gameModes: [3], matchTypes: [] }

test('rounds with different filters are never mixed in one list', async () => {
  const rounds = app.stores.userStatsStore.pgaRoundHistoryForUser('user-ana')
  const modes = () => [...new Set(rounds.history.map(({ middleColumn }) => middleColumn?.[0]?.texts?.[1]?.text).sort())]
  await rounds.fetchRoundHistory()
  const all = modes()
  expect(all.length).toBeGreaterThan(1)

  await app.local.fail({ method: 'GET', path: PATH, delayMs: 300 })
  const nextPage = rounds.fetchRoundHistory({ refresh: false })
  await rounds.fetchRoundHistory({ filters: skins })
  expect(await nextPage).toEqual({ kind: 'stale' })
  expect(modes()).toEqual(['Skins'])

  await app.local.fail({ method: 'GET', path: PATH, status: 500 })
  await rounds.fetchRoundHistory()
  expect(modes()).toEqual(['Skins'])
  await rounds.fetchRoundHistory({ refresh: false })
  expect([rounds.history.length, modes()]).toEqual([20, all])
  await rounds.fetchRoundHistory({ refresh: false })
  expect(rounds.history).toHaveLength(40)
})

test('missing scorecard fields get defaults, and holes are sorted', () => {
  const hole = (text: string) => ({ text })
  expect(PGAScorecardModel.read({ scorecardId: 'a' })).toMatchObject({ displayPosition: '-', scores: { holes: {} } })
  expect(PGAScorecardModel.read({ scorecardId: 'a', scores: null }).scores).toBeNull()
  const { scores } = PGAScorecardModel.read({
    scorecardId: 'a',
    scores: { holes: { 10: hole('x'), 2: hole('b'), 1: hole('a') } },
  })
  expect(Object.values(scores?.holes ?? {}).map(({ text }) => text)).toEqual(['a', 'b', 'x'])
})
