import { until } from 'app/utils/testing/until'
import { applySnapshot } from 'mobx-state-tree'
import { tellStores } from '../helpers/lifecycle'
import type { RootStore } from '../root-store/root-store'
import { storesForEachTest } from '../testing/start-stores'

const app = storesForEachTest()
beforeEach(async () => {
  await app.local.matchmaking({ aloneMs: 1e9 })
  await app.signIn('ana')
  await prepare(app.stores)
})

async function prepare({ gameStore }: RootStore) {
  await gameStore.getUserGames()
  gameStore.setCurrentGame('valorant-id')
  await until(() => !!gameStore.currentGamePreferences)
}

const statusOf = ({ lfgStore }: RootStore) => lfgStore.currentLFGEvent?.status

/** Ana and ben search, and are found. */
async function meet() {
  const ben = await app.signInElsewhere('ben')
  await prepare(ben)
  for (const { lfgStore } of [app.stores, ben]) expect(await lfgStore.createLFGEvent()).toMatchObject({ kind: 'ok' })
  for (const { lfgStore } of [app.stores, ben]) await lfgStore.refreshCurrentLFGEvent()
  expect([statusOf(app.stores), statusOf(ben)]).toEqual(['accept-pending', 'accept-pending'])
  return ben
}

const refresh = ({ lfgStore }: RootStore) => lfgStore.refreshCurrentLFGEvent()

/** Ana finds seeded people, and all accept. */
async function joinGroup() {
  const { lfgStore } = app.stores
  await app.local.matchmaking({ aloneMs: 0 })
  await lfgStore.createLFGEvent()
  await refresh(app.stores)
  expect(statusOf(app.stores)).toBe('accept-pending')
  await lfgStore.acceptCurrentLFGEvent()
  await until(async () => {
    await refresh(app.stores)
    return statusOf(app.stores) === 'accepted'
  })
}

test('users with the same search are matched, accept, and join one lobby', async () => {
  const ben = await meet()
  await app.stores.lfgStore.acceptCurrentLFGEvent()
  expect(statusOf(app.stores)).toBe('accepted-waiting')
  await ben.lfgStore.acceptCurrentLFGEvent()
  await until(async () => {
    await Promise.all([refresh(app.stores), refresh(ben)])
    return statusOf(app.stores) === 'accepted'
  })
  await Promise.all([app.stores, ben].map(({ lobbyStore }) => lobbyStore.getCurrentLobby()))
  expect(ben.lobbyStore.lobby?.id).toBe(app.stores.lobbyStore.lobby?.id)
  expect(app.stores.lobbyStore.lobbySize).toBe(5)

  // It is no longer listed as a search, but its members are still to be added in the game.
  await app.stores.lfgStore.getCurrentLFGEvent()
  expect(statusOf(app.stores)).toBe('accepted')
})

test('after a restart during a search, the next one can start', async () => {
  const { gameStore, lfgStore } = app.stores
  await lfgStore.createLFGEvent()
  for (const store of [gameStore, lfgStore]) store.clearUserData()
  await lfgStore.getCurrentLFGEvent() // arrives before the user's games
  await gameStore.getUserGames()
  await lfgStore.cancelCurrentLFGEvent()
  expect(await lfgStore.createLFGEvent()).toMatchObject({ kind: 'ok' })
})

test('the search time counts from the local start, not by the server’s clock', async () => {
  const search = { id: 'search', game_id: 'valorant-id', lead_user_id: 'user-ana', status: 'pending' }
  const answer = (minutes: number) => ({ ...search, updated_at: new Date(Date.now() + minutes * 60_000) })
  const { lfgStore } = app.stores
  const start = Date.now()
  await app.local.fail({ method: 'POST', path: '/looking-for-group-event', status: 200, body: answer(-60) })
  await lfgStore.createLFGEvent()
  await app.local.fail({ method: 'GET', path: '/looking-for-group-event/*', status: 200, body: answer(60) })
  await lfgStore.refreshCurrentLFGEvent()
  expect(lfgStore.currentLFGEvent?.id).toBe('search')
  expect(lfgStore.searchingSince?.getTime()).toBeGreaterThanOrEqual(start)
  expect(lfgStore.searchingSince?.getTime()).toBeLessThanOrEqual(Date.now())
})

test('a search started on another device shows the right time despite a fast clock', async () => {
  const { lfgStore } = app.stores
  const started = Date.now() - 75_000
  const search = { id: 'search', game_id: 'valorant-id', lead_user_id: 'user-ana', status: 'pending' }
  const body = { ...search, updated_at: new Date(started) }
  await app.local.fail({ method: 'GET', path: '/looking-for-group-event', status: 200, body })
  const { now } = Date
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => now() + 600_000)
  await lfgStore.getCurrentLFGEvent()
  const searched = Date.now() - Number(lfgStore.searchingSince)
  clock.mockRestore()
  expect(Math.abs(searched - 75_000)).toBeLessThan(5000)
})

test('if a user declines a found group, the others search on', async () => {
  const ben = await meet()
  expect(await ben.lfgStore.cancelCurrentLFGEvent()).toEqual({ kind: 'ok' })
  expect(statusOf(ben)).toBeUndefined()
  await refresh(app.stores)
  expect(statusOf(app.stores)).toBe('pending')
})

test('users who don’t accept in time drop out, the others search on', async () => {
  const ben = await meet()
  await ben.lfgStore.acceptCurrentLFGEvent()
  await app.local.matchmaking({ acceptMs: -1e6 })
  await Promise.all([refresh(app.stores), refresh(ben)])
  expect([statusOf(app.stores), statusOf(ben)]).toEqual(['afk', 'pending'])
})

test('a user who missed the group while away is notified on return', async () => {
  await meet()
  await app.local.matchmaking({ acceptMs: -1e6 })
  await app.stores.lfgStore.getCurrentLFGEvent()
  expect([statusOf(app.stores), app.stores.lfgStore.news?.kind]).toEqual(['afk', 'ended'])
})

test('a group found while the app was in the background shows on return', async () => {
  const ben = await app.signInElsewhere('ben')
  await prepare(ben)
  for (const { lfgStore } of [app.stores, ben]) await lfgStore.createLFGEvent()
  expect(statusOf(app.stores)).toBe('pending')
  tellStores(app.stores, 'afterReturn')
  await until(() => app.stores.lfgStore.isGroupFound)
})

test('a notification of a group accepted on another device shows it, or that it has ended', async () => {
  const { lfgStore } = app.stores
  await joinGroup()
  const phone = await app.signInElsewhere('ana')
  await phone.lfgStore.showFoundGroup(lfgStore.currentLFGEvent?.id)
  expect([statusOf(phone), phone.lfgStore.news]).toEqual(['accepted', undefined])

  await app.stores.lobbyStore.leaveLobby()
  const tablet = await app.signInElsewhere('ana')
  await tablet.lfgStore.showFoundGroup(lfgStore.currentLFGEvent?.id)
  expect([statusOf(tablet), tablet.lfgStore.news?.kind]).toEqual([undefined, 'ended'])
})

test('a search survives failed requests and unknown statuses, and ends after a 404', async () => {
  const { lfgStore } = app.stores
  await lfgStore.createLFGEvent()
  const { id = '' } = lfgStore.currentLFGEvent ?? {}
  for (const status of [0, 500]) {
    await app.local.fail({ method: 'GET', path: `/looking-for-group-event/${id}`, status })
    await lfgStore.refreshCurrentLFGEvent()
  }
  const unknown = { id, game_id: 'gone', lead_user_id: 'user-ana', status: 'newly-invented', game_preferences: {} }
  await app.local.fail({ method: 'GET', path: `/looking-for-group-event/${id}`, status: 200, body: unknown })
  await lfgStore.refreshCurrentLFGEvent()
  expect(lfgStore.currentLFGEvent).toMatchObject({ id, status: 'newly-invented', game_id: undefined })

  await app.local.fail({ method: 'GET', path: `/looking-for-group-event/${id}`, status: 404 })
  await lfgStore.refreshCurrentLFGEvent()
  expect(lfgStore.currentLFGEvent).toBeUndefined()
  // The search runs on at the server, which says so when another one is started.
  await lfgStore.createLFGEvent()
  expect(lfgStore.currentLFGEvent?.id).toBe(id)
})

test('a search starts even if the response is lost', async () => {
  await app.local.fail({ method: 'POST', path: '/looking-for-group-event', status: 0, afterwards: true, times: 2 })
  expect(await app.stores.lfgStore.createLFGEvent()).toMatchObject({ kind: 'ok' })
  expect(statusOf(app.stores)).toBe('pending')
})

test('late responses are ignored after a new search or a sign-out', async () => {
  const { lfgStore, userStore } = app.stores
  await app.local.fail({ method: 'GET', path: '/looking-for-group-event', delayMs: 300, status: 404 })
  const wasNone = lfgStore.getCurrentLFGEvent()
  await lfgStore.createLFGEvent()
  await wasNone
  expect(statusOf(app.stores)).toBe('pending')

  await app.local.fail({ method: 'GET', path: '/looking-for-group-event', delayMs: 300 })
  const late = lfgStore.getCurrentLFGEvent()
  await userStore.logout()
  await late
  expect([lfgStore.currentLFGEvent, lfgStore.unlockLfgProgress]).toEqual([undefined, undefined])
})

test('a lobby searches together: its leader starts, its members choose what they play', async () => {
  const { gameStore, lfgStore, lobbyStore } = app.stores
  await lobbyStore.createLobby()
  const ben = await app.signInElsewhere('ben')
  await prepare(ben)
  await ben.lobbyStore.joinOpenLobby(lobbyStore.lobby?.id ?? '')
  expect(await ben.lfgStore.createLFGEvent()).toMatchObject({ kind: 'forbidden' })

  await lfgStore.createLFGEvent()
  await ben.lfgStore.getCurrentLFGEvent()
  expect([statusOf(app.stores), statusOf(ben)]).toEqual(['waiting-lobby-roles', 'pending-role'])
  await ben.gameStore.saveMemberGamePreferences(ben.lfgStore.currentLFGEvent?.id ?? '')
  await refresh(app.stores)
  expect(statusOf(app.stores)).toBe('pending')
  expect([lfgStore.getMatchTypeText, gameStore.currentGameGroupMemberCount]).toEqual(['Competitive', 5])

  await ben.lobbyStore.leaveLobby()
  await refresh(app.stores)
  expect(statusOf(app.stores)).toBe('cancelled')
})

test('joining a lobby ends a solo search, and the lobby’s next search includes the new member', async () => {
  const ben = await app.signInElsewhere('ben')
  await prepare(ben)
  await app.stores.lfgStore.createLFGEvent()
  await ben.lobbyStore.createLobby()
  await app.stores.lobbyStore.joinOpenLobby(ben.lobbyStore.lobby?.id ?? '')
  await app.stores.lobbyStore.getCurrentLobby()
  await refresh(app.stores)
  expect([statusOf(app.stores), app.stores.lfgStore.news?.kind]).toEqual(['cancelled', 'ended'])

  await ben.lfgStore.createLFGEvent()
  await app.stores.lfgStore.getCurrentLFGEvent()
  expect(statusOf(app.stores)).toBe('pending-role')
  await app.stores.lobbyStore.getCurrentLobby()
  expect(app.stores.lobbyStore.lobby?.id).toBe(ben.lobbyStore.lobby?.id)
})

test('a found group’s lobby opens once, whether a push message or a poll is first', async () => {
  const { lfgStore, lobbyStore } = app.stores
  await lfgStore.createLFGEvent()
  await Promise.all([lfgStore.enterLobby(), lfgStore.enterLobby()])
  expect(lobbyStore.shouldOpenLobby).toBe(true)
  lobbyStore.clearShouldOpenLobby()
  await lfgStore.enterLobby()
  expect(lobbyStore.shouldOpenLobby).toBe(false)
})

test('a lone user is matched with seeded users, and can search again with or without them', async () => {
  const { lobbyStore } = app.stores
  for (const isAlone of [false, false, true]) {
    if (isAlone) await lobbyStore.leaveLobby()
    await joinGroup()
    await lobbyStore.getCurrentLobby()
    expect(lobbyStore.lobbySize).toBe(5)
  }
})

test('after a restart the people just met can still be added in the game, until their lobby is left', async () => {
  const { lfgStore, lobbyStore } = app.stores
  const saved = () => JSON.parse(JSON.stringify(app.stores.allSnapshotsForStorage.lfgStore))
  await joinGroup()
  await lfgStore.enterLobby()

  const restarted = await app.signInElsewhere('ana')
  applySnapshot(restarted.lfgStore, saved())
  await restarted.lobbyStore.getCurrentLobby()
  await restarted.lfgStore.getCurrentLFGEvent()
  await restarted.lfgStore.enterLobby()
  expect(restarted.lfgStore.hasMetNewPeople).toBe(true)
  expect(restarted.lobbyStore.shouldOpenLobby).toBe(false)
  expect(restarted.lfgStore.currentLFGEvent?.matchup?.lfgEvents?.[1]?.lead_user?.gamertag).toBeTruthy()

  await lobbyStore.leaveLobby()
  await lobbyStore.getCurrentLobby()
  expect(saved()).toEqual({})
})

test('a solo search cancelled on another device isn’t blamed on a lobby member', async () => {
  const { lfgStore } = app.stores
  const phone = await app.signInElsewhere('ana')
  await lfgStore.createLFGEvent()
  await phone.lfgStore.getCurrentLFGEvent()
  await phone.lfgStore.cancelCurrentLFGEvent()
  await refresh(app.stores)
  expect(lfgStore.news?.kind).toBe('ended')
})

test('the search sheet can’t be minimised once its group is complete', async () => {
  const { lfgStore } = app.stores
  await lfgStore.createLFGEvent()
  lfgStore.setMinimized(true)
  expect(lfgStore.minimized).toBe(true)
  lfgStore.setMinimized(false)
  await joinGroup()
  lfgStore.setMinimized(true)
  expect(lfgStore.minimized).toBe(false)
})
