import { clearReadNotifications, setBadgeCount } from 'app/platform/notifications/badge-count'
import { showLocalNotification } from 'app/platform/notifications/local-notifications'
import { until } from 'app/utils/testing/until'
import { applySnapshot, getSnapshot } from 'mobx-state-tree'
import { storesForEachTest } from '../testing/start-stores'
import type { Notification } from './notification'
import { GET_NOTIFICATION_LIMIT } from './notification-feed'

jest.mock('app/platform/notifications/badge-count')

const app = storesForEachTest()

const signIn = async (username = 'ana') => {
  await app.signIn(username)
  const { notificationsStore: store } = app.stores
  await until(() => store.feeds.every((feed) => !feed.loadingNotifications) && store.actions.size > 0)
  await until(() => store.totalUnreadCount > 0)
  return store
}
const idsOf = (notifications: readonly { id: string }[]) => notifications.map(({ id }) => id)

test('loading the first page and new notifications at once lists nothing twice', async () => {
  const store = await signIn()
  const feed = store.allNotificationsFeed
  feed.clearData()
  await Promise.all([feed.fetchNotifications(), feed.fetchNewNotifications()])
  expect(feed.notifications).toHaveLength(GET_NOTIFICATION_LIMIT)
  while (feed.hasMore) await feed.fetchNotifications()
  const ids = idsOf(feed.notifications)
  expect(new Set(ids).size).toBe(ids.length)
  expect(ids.length).toBe(60)
})

test('a failed page does not end the feed', async () => {
  const store = await signIn()
  const feed = store.allNotificationsFeed
  await app.local.fail({ method: 'GET', path: '/user-notifications', status: 500 })
  expect((await feed.fetchNotifications())?.kind).toBe('server')
  expect([feed.hasMore, feed.loadingNotifications]).toEqual([true, false])
  await feed.fetchNotifications()
  expect(feed.notifications).toHaveLength(2 * GET_NOTIFICATION_LIMIT)
})

test('new notifications appear even if the first request for them fails', async () => {
  const store = await signIn()
  const ben = await app.signInElsewhere('ben')
  await ben.friendsStore.followUser('user-ana', { source: 'test' })
  await app.local.fail({ method: 'GET', path: '/user-notifications', status: 500, times: store.feeds.length })
  store.getNewNotifications()
  await until(() => store.allNotificationsFeed.notifications.length === GET_NOTIFICATION_LIMIT + 1)
})

test('friend requests appear even if loading them fails at first', async () => {
  await app.local.fail({ method: 'GET', path: '/user-notifications/actions', status: 500 })
  const store = await signIn()
  const known = store.actions.size
  const wren = await app.signInElsewhere('wren')
  await wren.friendsStore.sendFriendRequests(['user-ana'], { source: 'add-friends' })
  await app.local.fail({ method: 'GET', path: '/user-notifications/actions', status: 500 })
  store.getNewNotifications()
  await until(() => store.actions.size === known + 1)
})

test('a burst of notifications arrives complete, in order and with few requests', async () => {
  const store = await signIn()
  const ben = await app.signInElsewhere('ben')
  const before = store.totalUnreadCount
  const asked = (await app.askedBy('GET', '/user-notifications')).length
  for (let at = 0; at < 30; at++) {
    await ben.friendsStore.followUser('user-ana', { source: 'test' })
    store.getNewNotifications()
  }
  await until(() => store.totalUnreadCount === before + 30 && store.allNotificationsFeed.notifications.length === 55)
  const times = store.allNotificationsFeed.notifications.map(({ sort_updated_at }) => Number(sort_updated_at))
  expect(times).toEqual([...times].sort((one, other) => other - one))
  expect((await app.askedBy('GET', '/user-notifications')).length - asked).toBeLessThan(120)
})

test('deleting a request declines it, but never one that was accepted', async () => {
  const store = await signIn()
  const { friendsStore } = app.stores
  const [accepted, declined, acceptedOnProfile] = store.sortedActions
  if (!accepted || !declined || !acceptedOnProfile) throw new Error('Three requests were expected')
  const accept = () => friendsStore.acceptFriendRequest(accepted.payload.friendship_id ?? '')
  expect((await store.acceptNotification(accepted.id, accept)).kind).toBe('ok')
  await store.getNotificationsActions()
  expect(store.actions.get(accepted.id)?.accepted).toBe(true) // the server lists it no more

  const { id, payload } = acceptedOnProfile
  const { friendship_id = '', frined_user_id = '' } = payload
  await friendsStore.acceptFriendRequest(friendship_id)
  await until(() => friendsStore.areFriends(frined_user_id))
  await store.deleteNotification(id)
  await store.deleteNotification(accepted.id)
  await store.deleteNotification(declined.id, { archiveInStore: false })
  expect(store.actions.get(declined.id)).toMatchObject({ deleted: true, archived: 0 })
  const answers = (await app.local.requests()).map(({ path }) => path).filter((path) => /(accept|decline)$/.test(path))
  expect(answers).toEqual([
    `/friend-requests/${accepted.payload.friendship_id}/accept`,
    `/friend-requests/${friendship_id}/accept`,
    `/friend-requests/${declined.payload.friendship_id}/decline`,
  ])
  store.clearNotificationsWithActionTaken()
  expect(store.actions.size).toBe(1)
})

test('a request that is deleted while it is being accepted isn’t declined, and stays if accepting fails', async () => {
  const store = await signIn()
  const [failed, accepted] = store.sortedActions as [Notification, Notification]
  await app.local.fail({ method: 'POST', path: '/friend-requests/*/accept', status: 500, times: 2 })
  for (const { id, payload } of [failed, accepted]) {
    void store.acceptNotification(id, () => app.stores.friendsStore.acceptFriendRequest(payload.friendship_id ?? ''))
    await store.deleteNotification(id)
  }
  expect([failed.archived, accepted.archived]).toEqual([0, 1])
  expect((await app.local.requests()).filter(({ path }) => path.endsWith('/decline'))).toEqual([])
})

test('a notification read in one list is read in all, and on another device once that is opened', async () => {
  const store = await signIn()
  const other = (await app.signInElsewhere('ana')).notificationsStore
  const unread = store.allNotificationsFeed.notifications.find(
    ({ viewed, category }) => !viewed && category === 'Event',
  )
  const before = store.totalUnreadCount
  await store.makeNotificationsViewed(unread?.id ?? '')
  expect(store.eventNotificationsFeed.notifications.find(({ id }) => id === unread?.id)?.viewed).toBe(1)
  await until(() => store.totalUnreadCount === before - 1)
  other.afterReturn()
  await until(() => other.totalUnreadCount === before - 1 && other.unreadCountForCategory('Event') === 0)
  await until(() => other.eventNotificationsFeed.notifications.every(({ viewed }) => viewed))

  await store.makeNotificationCategoryViewed('All')
  await until(() => store.totalUnreadCount === 0)
  expect(setBadgeCount).toHaveBeenLastCalledWith(2) // unread chats
})

test('displayed notifications are cleared once everything is read, also on another device, but later ones stay', async () => {
  const { directMessageStore, notificationsStore: store } = app.stores
  const removals: number[] = []
  const count = (chats: number, counted?: 'alerts' | 'chats') => {
    applySnapshot(directMessageStore.unreadCount, { unreadContextCount: chats })
    store.updateAppIconBadge(counted)
    removals.push(jest.mocked(clearReadNotifications).mock.calls.length)
  }
  jest.mocked(clearReadNotifications).mockClear()
  count(0, 'alerts') // start: only one of the two counts is loaded
  count(0, 'chats')
  count(0)
  count(2)
  count(0)
  store.outdateCounts() // return to the app
  count(0, 'alerts')
  count(0, 'chats')
  expect(removals).toEqual([0, 1, 1, 1, 2, 2, 3])
})

test('seen notifications are marked as read later if the first attempt fails', async () => {
  const store = await signIn()
  const isRead = () => store.allNotificationsFeed.notifications.every(({ viewed }) => viewed)
  store.allNotificationsFeed.addViewedNotificationIds(idsOf(store.allNotificationsFeed.notifications))
  await app.local.fail({ method: 'POST', path: '/user-notifications/viewed', status: 500, times: 2 })
  await store.markPendingNotificationsAsViewed()
  expect(isRead()).toBe(false)
  await store.markPendingNotificationsAsViewed()
  expect(isRead()).toBe(true)
})

test('a notification deleted on the server leaves all lists, and no other does', async () => {
  const store = await signIn()
  await store.allNotificationsFeed.fetchNotifications()
  const listed = () =>
    idsOf(store.feeds.flatMap(({ notifications }) => notifications.filter(({ archived }) => !archived)))
  const before = listed()
  const gone = store.eventNotificationsFeed.notifications[0]?.id ?? ''
  expect(before.filter((id) => id === gone)).toHaveLength(2)
  await (await app.signInElsewhere('ana')).environment.api.deleteNotification(gone)
  store.afterReturn()
  await until(() => !listed().includes(gone))
  expect(listed()).toEqual(before.filter((id) => id !== gone))
})

test('a sign-out clears the number on the app’s icon and the notifications, whose texts are private', async () => {
  await signIn()
  jest.mocked(setBadgeCount).mockClear()
  showLocalNotification({ title: 'Ben', body: 'Don’t tell anybody', data: {} })
  expect(document.body.textContent).toContain('Don’t tell anybody')
  await app.stores.userStore.logout()
  expect(document.body.textContent).not.toContain('Don’t tell anybody')
  expect(jest.mocked(setBadgeCount).mock.lastCall).toEqual([0])
})

test('a setting changes once the server accepts it; an older response doesn’t undo it', async () => {
  const store = await signIn()
  const posts = () => store.notificationSettings.categories.get('communities')?.subCategories?.get('night-owls')
  const valueOfPosts = () => posts()?.sections.get('posts')?.value
  const turnOff = () =>
    store.updateNotificationSettings({
      categories: { communities: { subCategories: { 'night-owls': { sections: { posts: { value: 'off' } } } } } },
    })
  await until(() => valueOfPosts() === 'on')
  await app.local.fail({ method: 'PATCH', path: '/user-notifications-settings', status: 500, times: 2 })
  expect((await turnOff()).kind).toBe('server')
  expect(valueOfPosts()).toBe('on')

  const stale = getSnapshot(store.notificationSettings)
  await app.local.fail({
    method: 'GET',
    path: '/user-notifications-settings',
    status: 200,
    body: stale,
    delayMs: 200,
  })
  const loading = store.fetchNotificationSettings()
  await turnOff()
  await loading
  expect([valueOfPosts(), posts()?.usesDefaults]).toEqual(['off', false])
  await store.resetNotificationSubcategorySettings('communities', 'night-owls')
  expect([valueOfPosts(), posts()?.usesDefaults]).toEqual(['on', true])
})
