import { isUnanswered, type Result } from 'app/api/result'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { flow, toGenerator, types } from 'mobx-state-tree'
import { callApi, type Flow, orSignOut, type Stale } from '../helpers/call-api'
import type { Notification, UserNotificationCategory } from './notification'
import { NotificationListsModel } from './notification-lists'
import { UnreadCountsModel } from './unread-counts'

type Answer = Flow<Result | Stale | undefined>

/** Where a notification was seen or pressed, for analytics. */
interface Source {
  source?: 'push' | 'alert-screen'
}

const track = (name: string, { id, notification_type, object_id, object_type }: Notification, { source }: Source) =>
  trackHeapEvent({
    name,
    payload: { notification_id: id, notification_type, object_id, object_type, source: source ?? 'unknown' },
  })

/** Tells the server, and then all copies on the device, what the user has seen. */
export const ViewedMarksModel = types
  .compose(NotificationListsModel, UnreadCountsModel)
  .actions((self) => ({
    markNotificationsAsViewedLocally(ids: string | string[], source: Source = {}) {
      for (const copies of Object.values(self.allNotificationObjectsForIds(ids))) {
        if (copies[0] && copies.every(({ viewed }) => !viewed)) track('user-notification-viewed', copies[0], source)
        for (const copy of copies) copy.setViewed(1)
      }
    },
    trackNotificationInteraction(id: string, source: Source = {}) {
      const [first] = self.allNotificationObjectsForIds(id)[id] ?? []
      if (first) track('user-notification-interaction', first, source)
    },
  }))
  .actions((self) => ({
    makeNotificationsViewed: flow(function* (ids: string | string[], source?: Source): Answer {
      const notification_ids = [ids].flat()
      if (!notification_ids.length) return
      const result = yield* orSignOut(
        self,
        callApi(self, (api) => api.makeNotificationsViewed({ notification_ids })),
      )
      if (result.kind !== 'ok') return result
      self.markNotificationsAsViewedLocally(notification_ids, source)
      void self.getNotificationsUnreadCount()
      return result
    }),
    makeNotificationCategoryViewed: flow(function* (category: UserNotificationCategory, source?: Source): Answer {
      const isAll = category === 'All'
      const result = yield* orSignOut(
        self,
        callApi(self, (api) => api.makeNotificationsViewed(isAll ? { all: true } : { categories: [category] })),
      )
      if (result.kind !== 'ok') return result
      const feeds = isAll ? self.feeds : self.feeds.filter((feed) => feed.category === category)
      const marked = feeds.flatMap(({ notifications }) => notifications.slice())
      if (isAll) marked.push(...self.actions.values(), ...self.pinnedNotifications.values())
      const unread = new Set(marked.filter(({ viewed }) => !viewed).map(({ id }) => id))
      self.markNotificationsAsViewedLocally([...unread], source)
      void self.getNotificationsUnreadCount()
      return result
    }),
  }))
  .actions((self) => ({
    /** Reports what was seen on the alerts screen, in one request. */
    markPendingNotificationsAsViewed: flow(function* (): Flow {
      const seen = new Set(self.feeds.flatMap(({ viewedNotificationIds }) => [...viewedNotificationIds]))
      for (const feed of self.feeds) feed.clearViewedNotificationIds()
      const result = yield* toGenerator(self.makeNotificationsViewed([...seen], { source: 'alert-screen' }))
      // The phone may cut the connection as the app goes to the background.
      if (result && isUnanswered(result)) self.allNotificationsFeed.addViewedNotificationIds([...seen])
    }),
  }))
