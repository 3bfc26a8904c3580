import { until } from 'app/utils/testing/until'
import type { RootStore } from '../root-store/root-store'
import { storesForEachTest } from '../testing/start-stores'

const source = 'community-screen'
const posts = { categories: { communities: { sections: { posts: { value: 'off' } } } } }

interface Change {
  method: string
  path: string
  make: (stores: RootStore) => Promise<{ kind: string }>
  isMade: (stores: RootStore) => boolean
}

const changes: [name: string, change: Change][] = [
  [
    'joining a community',
    {
      method: 'POST',
      path: '/communities/*/join',
      make: ({ communityStore }) => communityStore.joinCommunity('block-by-block', { source }),
      isMade: ({ communityStore }) => communityStore.hasJoinedCommunity('block-by-block'),
    },
  ],
  [
    'leaving a community',
    {
      method: 'POST',
      path: '/communities/*/leave',
      make: ({ communityStore }) => communityStore.leaveCommunity('night-owls'),
      isMade: ({ communityStore }) => !communityStore.hasJoinedCommunity('night-owls'),
    },
  ],
  [
    'muting a community',
    {
      method: 'POST',
      path: '/mute-notifications/*',
      make: ({ notificationsStore }) => notificationsStore.muteNotifications('community', 'night-owls'),
      isMade: ({ notificationsStore }) => notificationsStore.isMuted('community', 'night-owls'),
    },
  ],
  [
    'reading all alerts',
    {
      method: 'POST',
      path: '/user-notifications/viewed',
      make: ({ notificationsStore }) =>
        notificationsStore.makeNotificationCategoryViewed('All').then((result) => result ?? { kind: 'none' }),
      isMade: ({ notificationsStore }) => notificationsStore.totalUnreadCount === 0,
    },
  ],
  [
    'a notification setting',
    {
      method: 'PATCH',
      path: '/user-notifications-settings',
      make: ({ notificationsStore }) => notificationsStore.updateNotificationSettings(posts),
      isMade: ({ notificationsStore }) =>
        notificationsStore.notificationSettings.categories.get('communities')?.sections.get('posts')?.value === 'off',
    },
  ],
  [
    'a private profile',
    {
      method: 'PATCH',
      path: '/user-settings/user-privacy',
      make: ({ userSettingsStore }) => userSettingsStore.setProfilePrivate(true),
      isMade: ({ userSettingsStore }) => userSettingsStore.isProfilePrivate,
    },
  ],
  [
    'a proof of age',
    {
      method: 'POST',
      path: '/user-age-verification',
      make: async ({ ageVerificationStore }) => {
        const result = await ageVerificationStore.verifyAge('7/4/1990')
        await ageVerificationStore.getAgeVerificationStatus()
        return result
      },
      isMade: ({ ageVerificationStore }) => ageVerificationStore.status === 'verified',
    },
  ],
]

const app = storesForEachTest('ana')
beforeEach(async () => {
  await app.stores.communityStore.fetchUserCommunities()
  await app.stores.notificationsStore.fetchNotificationSettings()
  await app.stores.notificationsStore.getNotificationsUnreadCount()
})

test.each(changes)(
  'a change succeeds if only its response is lost, and fails if the server did nothing: %s',
  async (_, { method, path, make, isMade }) => {
    const { stores, local } = app
    await local.fail({ method, path, status: 0, times: 2 })
    expect((await make(stores)).kind).not.toBe('ok')
    expect(isMade(stores)).toBe(false)
    await local.fail({ method, path, status: 0, afterwards: true })
    expect((await make(stores)).kind).toBe('ok')
    await until(() => isMade(stores))
  },
)

test('leaving a group succeeds if both of its responses are lost, and fails if the outcome is unknown', async () => {
  const { groupStore } = app.stores
  await groupStore.getUserGroups()
  const lost = { method: 'POST', path: '/groups/*/leave', status: 0, afterwards: true, times: 2 }
  await app.local.fail({ ...lost, afterwards: false })
  await app.local.fail({ method: 'GET', path: '/groups', status: 0, times: 2 })
  expect((await groupStore.leaveGroup('night-shift')).kind).toBe('cannot-connect')
  await app.local.fail(lost)
  expect([(await groupStore.leaveGroup('night-shift')).kind, groupStore.groups.has('night-shift')]).toEqual([
    'ok',
    false,
  ])
})

test.each(changes.slice(0, 2))('a change succeeds if both of its responses are lost: %s', async (_, change) => {
  await app.local.fail({ method: change.method, path: change.path, status: 0, afterwards: true, times: 2 })
  expect((await change.make(app.stores)).kind).toBe('ok')
  await until(() => change.isMade(app.stores))
})

test('a change shows even if the first request for the new state fails', async () => {
  const { contentStore, environment, friendsStore, mediaStore, navigationStore } = app.stores
  const fail = (path: string) => app.local.fail({ method: 'GET', path, status: 500 })
  await until(() => friendsStore.doesFollowUser('user-biscuit'))
  await fail('/user/user-ana/follow')
  await friendsStore.unfollowUser('user-biscuit')
  await until(() => !friendsStore.doesFollowUser('user-biscuit'))

  const cara = navigationStore.getOrCreateUserProfileScreen('page', 'user-cara')
  await cara.getUserProfile()
  const isBlocked = () => Boolean(cara.userProfile?.userSettings?.blocked)
  await fail('/user-profile/user-cara')
  await cara.blockUser()
  await until(isBlocked)
  await fail('/user-profile/user-cara')
  await cara.unblockUser()
  await until(() => !isBlocked())

  await environment.api.postMedia({ text: 'Old words' })
  await contentStore.fetchHomeFeed()
  const texts = () => contentStore.homeFeed.content.map((one) => ('text' in one ? one.text : ''))
  const { id = '' } = contentStore.homeFeed.content[texts().indexOf('Old words')] ?? {}
  await fail(`/user-media/${id}`)
  await mediaStore.updateUserMedia(id, { text: 'New words' })
  await until(() => texts().includes('New words'))
})

test('two settings changed at once both stay, even if the first response arrives last', async () => {
  const { notificationsStore: store, environment } = app.stores
  const { api } = environment
  const send = api.updateNotificationsSettings
  let letThrough = () => {}
  const isLetThrough = new Promise<void>((resolve) => (letThrough = resolve))
  jest.spyOn(api, 'updateNotificationsSettings').mockImplementationOnce(async (changed) => {
    const answer = await send(changed)
    await isLetThrough
    return answer
  })
  const moderation = { categories: { communities: { sections: { moderation: { value: 'off' } } } } }
  const older = store.updateNotificationSettings(posts)
  await store.updateNotificationSettings(moderation)
  letThrough()
  await older
  const sections = store.notificationSettings.categories.get('communities')?.sections
  expect(['posts', 'moderation'].map((key) => sections?.get(key)?.value)).toEqual(['off', 'off'])
})
