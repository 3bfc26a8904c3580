import type {
  MutedNotificationsRecord,
  NotificationCategory,
  NotificationRecord,
  NotificationSettingsChanges,
  NotificationSettingsRecord,
  NotificationsPage,
  UnreadNotificationsRecord,
} from 'app/api/records/notifications'
import type { Http } from '../http'
import { path } from '../path'

interface NotificationsRequest {
  limit?: number
  beforeTimestamp?: number | null
  afterTimestamp?: number | null
  excludeViewed?: boolean
  excludeUnviewed?: boolean
  categories?: NotificationCategory[]
}

interface Viewed {
  notification_ids?: string[]
  all?: boolean
  categories?: NotificationCategory[]
}

const readList = (notifications: NotificationRecord[]) => ({ notifications })
const readSettings = (settings: NotificationSettingsRecord) => ({ settings })

export const notifications = ({ get, post, patch, remove }: Http) => ({
  getNotifications: (request: NotificationsRequest) =>
    get(
      '/user-notifications',
      ({ notifications, oldestTimestamp, newestTimestamp }: NotificationsPage) => ({
        notifications,
        oldestTimestamp,
        newestTimestamp,
      }),
      { params: request },
    ),
  getNotificationsActions: () => get('/user-notifications/actions', readList),
  getNotificationsPinned: () => get('/user-notifications/pinned', readList),
  getNotificationsUnreadCount: () =>
    get('/user-notifications/unread/count', (data: UnreadNotificationsRecord) => ({ data })),
  makeNotificationsViewed: ({ notification_ids, all = false, categories }: Viewed) =>
    post('/user-notifications/viewed', { notification_ids, all, categories }),
  deleteNotification: (notificationId: string) => remove(path`/user-notifications/${notificationId}`),

  muteNotifications: (objectType: string, objectId: string) =>
    post(path`/mute-notifications/${objectType}/${objectId}`),
  unmuteNotifications: (objectType: string, objectId: string) =>
    remove(path`/mute-notifications/${objectType}/${objectId}`),
  fetchMutedNotifications: (objectType?: string) =>
    get(
      objectType ? path`/mute-notifications/${objectType}` : '/mute-notifications',
      (mutedNotifications: MutedNotificationsRecord) => ({ mutedNotifications }),
    ),

  fetchNotificationSettings: () => get('/user-notifications-settings', readSettings),
  updateNotificationsSettings: (changes: NotificationSettingsChanges) =>
    patch('/user-notifications-settings', changes, readSettings),
  resetNotificationSubcategorySettings: (category: string, subcategory: string) =>
    remove(path`/user-notifications-settings/${category}/${subcategory}/reset`, readSettings),
})
