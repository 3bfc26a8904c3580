import type { Cases } from '../testing/cases'
import type { notifications } from './notifications'

const news = { notifications: [1], oldestTimestamp: 2, newestTimestamp: 3 }

export const notificationsCases: Cases<typeof notifications> = {
  getNotifications: {
    args: [{ limit: 25, beforeTimestamp: 5, afterTimestamp: null, categories: ['Event', 'Social'] }],
    asks: 'GET /user-notifications?limit=25&beforeTimestamp=5&categories=Event,Social',
    reply: { ...news, id: 1 },
    gives: news,
  },
  getNotificationsActions: { asks: 'GET /user-notifications/actions', gives: 'notifications' },
  getNotificationsPinned: { asks: 'GET /user-notifications/pinned', gives: 'notifications' },
  getNotificationsUnreadCount: { asks: 'GET /user-notifications/unread/count', gives: 'data' },
  makeNotificationsViewed: {
    args: [{ notification_ids: ['a'] }],
    asks: 'POST /user-notifications/viewed',
    sends: { notification_ids: ['a'], all: false },
  },
  deleteNotification: { args: ['notificationId'], asks: 'DELETE /user-notifications/notificationId' },
  muteNotifications: { args: ['objectType', 'objectId'], asks: 'POST /mute-notifications/objectType/objectId' },
  unmuteNotifications: { args: ['objectType', 'objectId'], asks: 'DELETE /mute-notifications/objectType/objectId' },
  fetchMutedNotifications: [
    { args: ['objectType'], asks: 'GET /mute-notifications/objectType', gives: 'mutedNotifications' },
    { asks: 'GET /mute-notifications', gives: 'mutedNotifications' },
  ],
  fetchNotificationSettings: { asks: 'GET /user-notifications-settings', gives: 'settings' },
  updateNotificationsSettings: {
    args: [{ pause_all_timestamp: null }],
    asks: 'PATCH /user-notifications-settings',
    sends: { pause_all_timestamp: null },
    gives: 'settings',
  },
  resetNotificationSubcategorySettings: {
    args: ['category', 'subcategory'],
    asks: 'DELETE /user-notifications-settings/category/subcategory/reset',
    gives: 'settings',
  },
}
