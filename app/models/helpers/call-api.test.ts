import { until } from 'app/utils/testing/until'
import type { RootStore } from '../root-store/root-store'
import { storesForEachTest } from '../testing/start-stores'
import { invalidate } from './call-api'

const app = storesForEachTest()

test('requests of a closed page are stale, even if sent before it closed', async () => {
  await app.signIn('ana')
  const { navigationStore } = app.stores
  const page = navigationStore.getOrCreateUserProfileScreen('key', 'user-ben')
  const late = page.fetchUserMutualFriends()
  navigationStore.removeUserProfileScreen('key')
  const warn = jest.spyOn(console, 'warn').mockReturnValue() // the library's error for using a removed model
  expect([await late, await page.fetchUserMutualFriends()]).toEqual([{ kind: 'stale' }, { kind: 'stale' }])
  warn.mockRestore()
})

test('late responses are ignored after a newer request or a change', async () => {
  await app.signIn('ana')
  const { friendsStore, environment } = app.stores
  await until(() => friendsStore.areFriends('user-ben'))
  const askSlowly = () => {
    let answer = () => {}
    const late = new Promise<{ kind: 'ok'; friends: [] }>((resolve) => {
      answer = () => resolve({ kind: 'ok', friends: [] })
    })
    jest.spyOn(environment.api, 'getFriends').mockReturnValueOnce(late)
    return { result: friendsStore.getFriends(), answer }
  }

  const replaced = askSlowly()
  await friendsStore.getFriends()
  const outdated = askSlowly()
  invalidate(friendsStore, 'friends')
  for (const { result, answer } of [replaced, outdated]) {
    answer()
    expect((await result).kind).toBe('stale')
  }
  expect(friendsStore.areFriends('user-ben')).toBe(true)
})

test.each([
  {
    title: 'a declined message request doesn’t come back',
    endpoint: 'getAllDMContexts' as const,
    load: ({ directMessageStore }: RootStore) => directMessageStore.getPendingDMContexts(),
    change: ({ directMessageStore }: RootStore) => directMessageStore.declinePendingDM('chat-ana-hazelnut'),
    isKept: ({ directMessageStore }: RootStore) => !directMessageStore.getContext('chat-ana-hazelnut'),
  },
  {
    title: 'a muted chat stays muted',
    endpoint: 'fetchMutedNotifications' as const,
    load: ({ notificationsStore }: RootStore) => notificationsStore.fetchMutedNotifications(),
    change: ({ notificationsStore }: RootStore) =>
      notificationsStore.muteNotifications('direct-message-context', 'chat-ana-ben'),
    isKept: ({ notificationsStore }: RootStore) => notificationsStore.isMuted('direct-message-context', 'chat-ana-ben'),
  },
  {
    title: 'a lobby keeps its new name',
    endpoint: 'getCurrentLobby' as const,
    load: ({ lobbyStore }: RootStore) => lobbyStore.getCurrentLobby(),
    change: ({ lobbyStore }: RootStore) =>
      lobbyStore.updateLobby({ lobbyId: lobbyStore.lobby?.id ?? '', name: 'Night shift' }),
    isKept: ({ lobbyStore }: RootStore) => lobbyStore.lobbyName === 'Night shift',
  },
  {
    title: 'a cancelled invitation to a lobby doesn’t come back',
    endpoint: 'fetchLobbyRequests' as const,
    load: ({ lobbyStore }: RootStore) => lobbyStore.fetchLobbyRequests(),
    change: ({ lobbyStore }: RootStore) =>
      lobbyStore.cancelLobbyRequest(lobbyStore.lobbyRequests[0]?.lobby_request_id ?? ''),
    isKept: ({ lobbyStore }: RootStore) => !lobbyStore.lobbyRequests.length,
  },
  {
    title: 'saved preferences for a player search stay',
    endpoint: 'getMatchupPreferencesForGame' as const,
    load: ({ gameStore }: RootStore) => gameStore.fetchGamePreferences('valorant-id'),
    change: ({ gameStore }: RootStore) => {
      gameStore.draftGamePreferences?.characters?.get('volt')?.changeValue(true)
      return gameStore.saveDraftGamePreferences()
    },
    isKept: ({ gameStore }: RootStore) => gameStore.currentGamePreferences?.selectedCharacterKeys?.includes('volt'),
  },
])('after a late response, $title', async ({ endpoint, load, change, isKept }) => {
  const { stores } = app
  await app.signIn('ana')
  await until(() => stores.directMessageStore.pendingDMContextCount === 2)
  await stores.lobbyStore.createLobby()
  await stores.lobbyStore.requestLobby({ userIds: ['user-ben'] })
  await stores.lobbyStore.fetchLobbyRequests()
  stores.gameStore.setCurrentGame('valorant-id')
  await until(() => !!stores.gameStore.draftGamePreferences)
  const arrival = Promise.withResolvers<void>()
  const delivery = Promise.withResolvers<void>()
  const { api } = stores.environment
  const ask = api[endpoint] as (...args: unknown[]) => Promise<never>
  jest.spyOn(api, endpoint).mockImplementationOnce(async (...args: unknown[]) => {
    const result = await ask(...args)
    arrival.resolve()
    await delivery.promise
    return result
  })
  const late = load(stores)
  await arrival.promise
  await change(stores)
  delivery.resolve()
  await late
  expect(isKept(stores)).toBe(true)
})
