import { startStores } from '../testing/start-stores'

let app: Awaited<ReturnType<typeof startStores>>
beforeAll(async () => {
  app = await startStores()
  await app.local.reset('full')
  await app.signIn('ana')
})
afterAll(() => app.stop())

const match = {
  matchId: 'm1',
  gameMode: 'Competitive',
  rankIconUrl: '',
  characterImgUrl: '',
  mapImgUrl: '',
  kills: 21,
  deaths: 9,
  assists: 4,
  score: 1200,
  roundsWon: 13,
  roundsLost: 7,
  win: true,
  ranked: true,
  matchDuration: '32m',
}

test('a user’s history shows only their own matches, even if responses for others come late', async () => {
  const { userStatsStore: store } = app.stores
  await app.local.fail({ method: 'GET', path: '/user/user-ben/stats/val/match-history', delayMs: 300 })
  const late = store.fetchValorantMatchHistory('user-ben')
  await store.fetchValorantMatchHistory('user-ana')
  expect(await late).toEqual({ kind: 'stale' })
  expect(store.shownFor('valorantMatchHistory', 'user-ana')?.history).toHaveLength(200)
  expect(store.shownFor('valorantMatchHistory', 'user-ben')).toBeUndefined()

  await app.local.fail({ method: 'GET', path: '/user/user-ben/stats/val/match-history', status: 500 })
  expect(await store.fetchValorantMatchHistory('user-ben')).toMatchObject({ kind: 'server' })
  expect(store.shownFor('valorantMatchHistory', 'user-ben')).toBeUndefined()
})

test('a match that can’t be read is left out of the history; an unreadable scoreboard counts as a failure', async () => {
  const { userStatsStore: store } = app.stores
  jest.spyOn(console, 'error').mockReturnValue() // both are reported
  const history = [match, { ...match, matchId: 'm2', score: undefined }, { ...match, matchId: 'm3', actName: null }]
  await app.local.fail({ method: 'GET', path: '*/match-history', status: 200, body: { history } })
  await store.fetchValorantMatchHistory('user-ana')
  const shown = store.shownFor('valorantMatchHistory', 'user-ana')
  expect(shown?.history.map(({ matchId, actName }) => [matchId, actName])).toEqual([
    ['m1', ''],
    ['m3', null],
  ])
  expect(shown?.filters).toBeUndefined()

  await app.local.fail({ method: 'GET', path: '*/match-scoreboard/m1', status: 200, body: { players: [{}] } })
  expect(await store.fetchValorantMatchScoreboard('user-ana', 'm1')).toEqual({ kind: 'bad-data' })
})

test('a match without details counts as a failure, and keeps those it had', async () => {
  const { userStatsStore: store } = app.stores
  await store.fetchValorantMatchHistory('user-ana')
  const { matchId = '' } = store.shownFor('valorantMatchHistory', 'user-ana')?.history[0] ?? {}
  await store.fetchValorantMatchTimeline('user-ana', matchId)
  await app.local.fail({ method: 'GET', path: '*/match-timeline/*', status: 200, body: { timeline: [] } })
  expect(await store.fetchValorantMatchTimeline('user-ana', matchId)).toEqual({ kind: 'bad-data' })
  expect(store.shownFor('valorantMatchTimeline', 'user-ana', matchId)?.matchInfo).toBeDefined()
})
