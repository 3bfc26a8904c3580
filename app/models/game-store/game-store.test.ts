import { until } from 'app/utils/testing/until'
import { getSnapshot } from 'mobx-state-tree'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest('ana')
beforeEach(async () => {
  await app.stores.gameStore.getUserGames()
})

test('the user’s games show once the catalogue has loaded', async () => {
  const { gameStore } = app.stores
  const rows = [
    { id: 'valorant-id', platform_id: 'riot-platform-id', gamer_tag: 'ana' },
    { id: 'gone-id', platform_id: 'steam-platform-id', gamer_tag: 'ana' },
  ]
  gameStore.clearUserData()
  await app.local.fail({ method: 'GET', path: '/games', status: 500 })
  await app.local.fail({ method: 'GET', path: '/user-games', status: 200, body: rows })
  await gameStore.getUserGames()
  expect(gameStore).toMatchObject({ getGamesState: 'error', userGamesState: 'done', verifiedGameArray: [] })

  await gameStore.getGames()
  expect(gameStore.userGamesArray.map(({ name }) => name)).toEqual(['VALORANT'])
  expect(gameStore.userGames[0]?.platforms[0]?.platform?.name).toBe('Riot Games')
})

test('games that failed to load are loaded when the app returns, others are not', async () => {
  const { gameStore } = app.stores
  await app.local.fail({ method: 'GET', path: '/user-games', status: 500 })
  await gameStore.getUserGames()
  const count = async () => (await app.askedBy('GET', '/user-games')).length
  const before = await count()
  await gameStore.loadForUser()
  await gameStore.loadForUser()
  expect([gameStore.userGamesState, await count()]).toEqual(['done', before + 1])
})

test('a first game connected on another device appears on return', async () => {
  const { gameStore } = app.stores
  const rows = [{ id: 'valorant-id', platform_id: 'riot-platform-id', gamer_tag: 'ana' }]
  await app.local.fail({ method: 'GET', path: '/user-games', status: 200, body: [] })
  await gameStore.getUserGames()
  expect(gameStore.userGamesArray).toEqual([])
  await app.local.fail({ method: 'GET', path: '/user-games', status: 200, body: rows })
  await gameStore.afterReturn()
  expect(gameStore.verifiedGameArray).toEqual(['valorant-id'])
})

test.each(['/platforms', '/games', '/user-games'])('a failed request to %s at startup is retried', async (path) => {
  const { gameStore } = app.stores
  gameStore.clearUserData()
  await app.local.fail({ method: 'GET', path, status: 500 })
  await gameStore.loadForUser()
  await until(() => !!gameStore.userGames[0]?.game_id && !!gameStore.userGames[0].platforms[0]?.platform)
})

test('a game’s default communities survive a reload of the catalogue', async () => {
  const { gameStore, communityStore } = app.stores
  const game = gameStore.games.find(({ id }) => id === 'valorant-id')
  await game?.getGameDefaultJoins()
  await gameStore.getGames()
  const [first = ''] = gameStore.games.find(({ id }) => id === 'valorant-id')?.defaultCommunityJoins ?? []
  expect(communityStore.communities.get(first)?.name).toBe('Night Owls')
})

test('a pending load is shared, but a change triggers a new one', async () => {
  const { gameStore } = app.stores
  const count = async () => (await app.askedBy('GET', '/user-games')).length
  const before = await count()
  const loading = gameStore.getUserGames()
  await Promise.all([gameStore.loadForUser(), gameStore.ensureUserGames(), loading])
  expect(await count()).toBe(before + 1)
  await Promise.all([gameStore.ensureUserGames(), gameStore.removeUserGame('valorant-id', 'riot-platform-id')])
  expect(await count()).toBe(before + 3)
})

test('removing a game succeeds if its response is lost, but not if its request is', async () => {
  const { gameStore } = app.stores
  const remove = () => gameStore.removeUserGame('valorant-id', 'riot-platform-id')
  await app.local.fail({ method: 'DELETE', path: '/user-platform-game', status: 0, times: 2 })
  expect(await remove()).toMatchObject({ kind: 'cannot-connect' })
  await app.local.fail({ method: 'DELETE', path: '/user-platform-game', status: 0, afterwards: true })
  expect(await remove()).toEqual({ kind: 'ok' })
})

test('a load overtaken by a sign-out doesn’t count as done', async () => {
  const { gameStore, userStore } = app.stores
  expect(gameStore.gameStoreSetupDone).toBe(true)
  await app.local.fail({ method: 'GET', path: '/user-games', delayMs: 300 })
  const loading = gameStore.getUserGames()
  await userStore.logout()
  await loading
  expect(gameStore.gameStoreSetupDone).toBe(false)
})

test('a reload that fails keeps the games', async () => {
  const { gameStore } = app.stores
  const count = gameStore.userGames.length
  expect(count).toBeGreaterThan(0)
  await app.local.fail({ method: 'GET', path: '/user-games', status: 500 })
  await gameStore.getUserGames()
  expect(gameStore.userGamesState).toBe('error')
  expect(gameStore.userGames.length).toBe(count)
})

test('choosing a game loads its preferences, and the server keeps changes to them', async () => {
  const { gameStore } = app.stores
  gameStore.setCurrentGame('')
  expect(gameStore.currentGame).toBeUndefined()

  gameStore.setCurrentGame('valorant-id')
  expect(gameStore.currentGamePlatform?.id).toBe('riot-platform-id')
  await gameStore.fetchGamePreferences('valorant-id', 'unrated')
  expect(gameStore.currentGamePreferenceChoices).toEqual({
    maps: ['ascent', 'bind', 'haven', 'lotus', 'split', 'sunset'],
    roles: ['duelist'],
    matchTypes: ['unrated'],
    characters: [],
  })
  expect(gameStore.currentGameGroupMemberCount).toBe(5)

  await gameStore.saveDraftGamePreferences()
  gameStore.clearUserData()
  await gameStore.fetchGamePreferences('valorant-id')
  expect(gameStore.currentGamePreferences?.selectedMatchTypes).toEqual(['unrated'])
})

test('preferences that failed to load are requested again on return', async () => {
  const { gameStore } = app.stores
  await app.local.fail({ method: 'GET', path: '/game-preferences/*', status: 500 })
  gameStore.setCurrentGame('valorant-id', 'unrated') // chosen by the leader of a lobby
  await until(() => gameStore.hasPreferencesError)
  await gameStore.afterReturn()
  expect(gameStore.currentGamePreferences?.selectedMatchTypes).toEqual(['unrated'])
  await gameStore.afterReturn()
  expect(await app.askedBy('GET', '/game-preferences')).toHaveLength(2)
})

test('the leader’s match type replaces the user’s own at once, and stays if only an older request succeeds', async () => {
  const { environment, gameStore } = app.stores
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.draftGamePreferences)
  const chosen = () => gameStore.draftGamePreferences?.selectedMatchTypes
  const known = await environment.api.getMatchupPreferencesForGame('valorant-id')
  jest
    .spyOn(environment.api, 'getMatchupPreferencesForGame')
    .mockResolvedValueOnce(known)
    .mockResolvedValueOnce({ kind: 'server' })
  void gameStore.fetchGamePreferences('valorant-id')
  gameStore.setCurrentGame('valorant-id', 'unrated')
  expect(chosen()).toEqual(['unrated'])
  await until(() => gameStore.hasPreferencesError)
  expect(chosen()).toEqual(['unrated'])
})

test('choices made while the preferences reload are kept', async () => {
  const { gameStore } = app.stores
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.draftGamePreferences)
  const loading = gameStore.fetchGamePreferences('valorant-id')
  gameStore.draftGamePreferences?.characters?.get('volt')?.changeValue(true)
  await loading
  expect(gameStore.draftGamePreferences?.selectedCharacterKeys).toEqual(['volt'])
  gameStore.discardDraftGamePreferences()
  await gameStore.fetchGamePreferences('valorant-id')
  expect(gameStore.draftGamePreferences?.selectedCharacterKeys).toEqual([])
})

test('preferences that come late for one game are neither shown nor saved for another', async () => {
  const { gameStore } = app.stores
  const [valorant, league] = ['valorant-id', 'league-of-legends-id']
  await app.local.fail({ method: 'GET', path: `/game-preferences/${valorant}`, delayMs: 300 })
  const late = gameStore.fetchGamePreferences(valorant)
  gameStore.setCurrentGame(league)
  await until(() => gameStore.currentGamePreferences !== undefined)
  const shown = getSnapshot(gameStore).draftGamePreferences
  await late
  expect(getSnapshot(gameStore).draftGamePreferences).toEqual(shown)

  await app.local.fail({ method: 'GET', path: `/game-preferences/${valorant}`, status: 500 })
  gameStore.setCurrentGame(valorant)
  await gameStore.saveDraftGamePreferences()
  expect(await app.askedBy('POST', '/game-preferences')).toEqual([])
})

test.each([
  ['/game-preferences/*', 'saveDraftGamePreferences'],
  ['/looking-for-group-event/*', 'saveMemberGamePreferences'],
] as const)('a save to %s that is answered late doesn’t replace another game’s preferences', async (path, save) => {
  const { gameStore } = app.stores
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.draftGamePreferences)
  await app.local.fail({ method: 'POST', path, delayMs: 200, status: 200 })
  const saving = gameStore[save]('event')
  gameStore.setCurrentGame('league-of-legends-id')
  await saving
  await until(() => !!gameStore.currentGamePreferences)
  expect(gameStore.currentGamePreferences?.selectedMatchTypes).toEqual(['ranked'])
})

test('a save that ends a pending load leaves a draft, and a leader’s match type doesn’t return later', async () => {
  const { gameStore } = app.stores
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.draftGamePreferences)
  await app.local.fail({ method: 'POST', path: '/looking-for-group-event/*', delayMs: 200, status: 200 })
  const saving = gameStore.saveMemberGamePreferences('event')
  gameStore.setCurrentGame('league-of-legends-id')
  await app.local.fail({ method: 'GET', path: '/game-preferences/valorant-id', delayMs: 400 })
  gameStore.setCurrentGame('valorant-id', 'unrated')
  await saving
  expect(gameStore.draftGamePreferences).toBeDefined()
  await gameStore.fetchGamePreferences('valorant-id')
  expect(gameStore.currentGamePreferences?.selectedMatchTypes).toEqual(['competitive'])
})
