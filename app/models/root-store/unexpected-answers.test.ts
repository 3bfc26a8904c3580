import { wait } from 'app/utils/wait'
import { getSnapshot } from 'mobx-state-tree'
import { tellStores } from '../helpers/lifecycle'
import type { RootStore } from '../root-store/root-store'
import { startStores } from '../testing/start-stores'

jest.mock('app/platform/voice/voice', () => require('../testing/voice-service'))

let app: Awaited<ReturnType<typeof startStores>>
beforeAll(async () => {
  jest.spyOn(console, 'error').mockReturnValue() // each is reported
  app = await startStores()
  await app.signIn('ana')
  await app.stores.lobbyStore.createLobby()
  await app.stores.lobbyStore.getLobbyDmContextId()
  await app.stores.eventStore.fetchEvent('event-two-sides')
})
afterAll(() => app.stop())

/** Responses from a proxy's own page, a changed server or a damaged record. */
const answers = ['OK', [null], [{ id: 5 }], { content: [null, {}], pagination: null, matchTypes: 5, user: [null] }]

test.each<[path: string, load: (stores: RootStore) => Promise<unknown>]>([
  ['/app-update-notice', ({ userStore }) => userStore.checkAppUpdateVersion()],
  ['/dm-contexts', ({ directMessageStore }) => directMessageStore.getAllDMContexts()],
  ['/dm-contexts/unread/count', ({ directMessageStore }) => directMessageStore.getAllUnreadMessageCount()],
  ['/dm-contexts/*/voice-users', ({ lobbyStore }) => lobbyStore.getUsersInVoice()],
  ['/events/*/media', async ({ eventStore }) => eventStore.getEvent('event-two-sides')?.fetchMedia('page', true)],
  ['/external-accounts', ({ userStore }) => userStore.fetchExternalAccounts()],
  ['/friend-requests', ({ friendsStore }) => friendsStore.getFriendRequests()],
  ['/friends', ({ friendsStore }) => friendsStore.getFriends()],
  ['/game-preferences/*', ({ gameStore }) => gameStore.fetchGamePreferences('valorant-id')],
  ['/games', ({ gameStore }) => gameStore.getGames()],
  ['/home-feed*', ({ contentStore }) => contentStore.fetchHomeFeed()],
  ['/lobby', ({ lobbyStore }) => lobbyStore.readLobby()],
  ['/lobby*', ({ lobbyStore }) => lobbyStore.fetchLobbyRequests()],
  ['/lobby*', ({ lobbyStore }) => lobbyStore.fetchLobbyMatchHistory()],
  ['/mute-notifications', ({ notificationsStore }) => notificationsStore.fetchMutedNotifications()],
  ['/discover-recommended/*', ({ discoverStore }) => discoverStore.getRecommendedUsers()],
  ['/discover-recommended/*', ({ discoverStore }) => discoverStore.getRecommendedPosts()],
  ['/search/user', ({ discoverStore }) => discoverStore.searchUsers('ben')],
  ['/user-search-history', ({ discoverStore }) => discoverStore.getUserSearchHistory()],
  ['/user*', ({ friendsStore }) => friendsStore.fetchUserFollows()],
  ['/user*', ({ userStore }) => userStore.getUserBadges()],
  ['/user*', ({ notificationsStore }) => notificationsStore.getNotificationsUnreadCount()],
  ['/user*', ({ userStore }) => userStore.checkNewPolicyUpdate()],
  ['/user*', ({ userSettingsStore }) => userSettingsStore.getSettings('ui-flags')],
  ['/user*', ({ userStatusStore }) => userStatusStore.fetchUserStatuses()],
])('unexpected responses from %s don’t throw', async (path, load) => {
  for (const body of answers) {
    await app.local.fail({ method: 'GET', path, status: 200, body })
    await load(app.stores) // it must not throw
  }
})

/** Each loads a list, and returns how much of it is shown. */
const loads = {
  fetchHomeFeed: async ({ contentStore }: RootStore) => {
    await contentStore.fetchHomeFeed()
    return contentStore.homeFeed.content.length
  },
  fetchEventsTabEvents: async ({ eventStore }: RootStore) => {
    await eventStore.fetchEventsTabEvents()
    return eventStore.featuredEvents.length
  },
  getNotifications: async ({ notificationsStore: { allNotificationsFeed: feed } }: RootStore) => {
    feed.clearData()
    await feed.fetchNotifications()
    return feed.notifications.length
  },
  getMatchupPreferencesForGame: async ({ gameStore }: RootStore) => {
    await gameStore.fetchGamePreferences('valorant-id')
    return Number(!gameStore.hasPreferencesError)
  },
}
const topic = { type: 'topic', range: { start: 0, end: 4 }, data: {} }

// biome-ignore lint/suspicious/noExplicitAny: any field of the response
test.each<[what: string, endpoint: keyof typeof loads, renew: (field: string, value: any) => unknown]>([
  [
    'null for an absent id',
    'fetchHomeFeed',
    (field, value) => (field === 'poster' ? { community_id: null, ...value } : value),
  ],
  [
    'null for empty lists',
    'fetchEventsTabEvents',
    (_, value) => (Array.isArray(value) && !value.length ? null : value),
  ],
  ['mentions of a new type', 'fetchHomeFeed', (field, value) => (field === 'text_entities' ? [topic] : value)],
  [
    'media of a new type',
    'fetchEventsTabEvents',
    (field, value) => (field === 'spotlightMedia' ? [{ id: 'new', type: 'poll' }] : value),
  ],
  ['a new category', 'getNotifications', (field, value) => (field === 'category' ? 'Gaming' : value)],
  ['options of a new type', 'getMatchupPreferencesForGame', (field, value) => (field === 'type' ? 'pair' : value)],
])('records of a newer server are shown, with %s', async (_, endpoint, renew) => {
  const shown = await loads[endpoint](app.stores)
  expect(shown).toBeTruthy()
  const { api } = app.stores.environment
  const ask = api[endpoint] as (...sent: unknown[]) => Promise<object>
  const answer = async (...sent: unknown[]) => JSON.parse(JSON.stringify(await ask(...sent)), renew)
  jest.spyOn(api, endpoint).mockImplementationOnce(answer)
  expect(await loads[endpoint](app.stores)).toBe(shown)
})

test('a sign-out clears the user’s data from all stores, however late responses come', async () => {
  const { stores, local } = app
  await stores.userStore.logout()
  const empty = getSnapshot(stores)
  await app.signIn('ana')
  await local.fail({ method: 'GET', path: '*', delayMs: 200, times: 99 })
  for (const member of ['afterUserSet', 'afterReturn'] as const) tellStores(stores, member)
  await wait(50)
  await stores.userStore.logout()
  await wait(500)
  await local.reset()
  expect(getSnapshot(stores)).toEqual(empty)
})
