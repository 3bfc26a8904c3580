import { isUnanswered } from 'app/api/result'
import { clearReadNotifications, setBadgeCount } from 'app/platform/notifications/badge-count'
import { flow, types } from 'mobx-state-tree'
import { callApiLatest, type Flow } from '../helpers/call-api'
import { safeNumber } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import type { UserNotificationCategory } from './notification'

const UnreadNotificationCountsModel = types.model('UnreadNotificationCounts', {
  /** Total over all categories. */
  count: safeNumber(),
  categories: types.map(types.number),
})

type Counted = 'alerts' | 'chats'

/** The numbers on the bell, the categories and the app's icon. Only the server counts. */
export const UnreadCountsModel = types
  .model({ unreadCounts: types.optional(types.maybeNull(UnreadNotificationCountsModel), {}) })
  .volatile(() => ({
    /** Not reloaded since the start or the last return. */
    outdatedCounts: new Set<Counted>(['alerts', 'chats']),
    isAllRead: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get totalUnreadCount(): number {
      return self.unreadCounts?.count ?? 0
    },
  }))
  .views((self) => ({
    unreadCountForCategory: (category: UserNotificationCategory): number =>
      category === 'All' ? self.totalUnreadCount : (self.unreadCounts?.categories.get(category) ?? 0),
  }))
  .actions((self) => ({
    /** Also called by the direct message store: unread conversations are part of the number. */
    updateAppIconBadge(counted?: Counted) {
      if (counted) self.outdatedCounts.delete(counted)
      const count = self.totalUnreadCount + self.rootStore.directMessageStore.unreadCount.unreadContextCount
      setBadgeCount(count)
      const wasAllRead = self.isAllRead
      self.isAllRead = count === 0 && !self.outdatedCounts.size
      // Not while it stays so: notifications that arrive then are for uncounted messages, such as a lobby's.
      if (self.isAllRead && !wasAllRead) clearReadNotifications()
    },
    outdateCounts: () => void self.outdatedCounts.add('alerts').add('chats'),
  }))
  .actions((self) => ({
    /** Returns false if there was no response. */
    _loadUnreadCount: flow(function* (): Flow<boolean> {
      const result = yield* callApiLatest(self, 'unread counts', (api) => api.getNotificationsUnreadCount())
      if (result.kind !== 'ok') return !isUnanswered(result)
      if (!isValid(UnreadNotificationCountsModel, result.data)) return true
      self.unreadCounts = UnreadNotificationCountsModel.create(result.data)
      self.updateAppIconBadge('alerts')
      return true
    }),
  }))
  .actions((self) => ({
    async getNotificationsUnreadCount(): Promise<void> {
      if (!(await self._loadUnreadCount())) void retry(self, 'unread counts', self._loadUnreadCount)
    },
  }))
