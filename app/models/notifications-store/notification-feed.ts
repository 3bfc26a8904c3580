import type { NotificationRecord, NotificationsPage } from 'app/api/records/notifications'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import { onlyValid } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { NotificationModel, UserNotificationCategoriesEnumeration } from './notification'

export const GET_NOTIFICATION_LIMIT = 25

/** A part of the feed, by the server's own timestamps. */
interface Span {
  beforeTimestamp?: number | null
  afterTimestamp?: number | null
}

/** The notifications of one category, newest first. */
export const NotificationFeedListDataModel = types
  .model('NotificationFeedListData', {
    category: UserNotificationCategoriesEnumeration,
    notifications: types.array(NotificationModel),
    hasMore: true,
    loadingNotifications: false,
    loadingNewNotifications: false,
    /** The loaded span. */
    oldestTimestamp: types.maybeNull(types.number),
    newestTimestamp: types.maybeNull(types.number),
  })
  .volatile(() => ({
    /** Seen on screen, but not yet reported to the server. */
    viewedNotificationIds: new Set<string>(),
    /** The next page failed to load, or all of an empty feed. */
    hasFailed: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    clearData() {
      self.notifications.clear()
      self.hasMore = true
      self.loadingNotifications = false
      self.loadingNewNotifications = false
      self.oldestTimestamp = null
      self.newestTimestamp = null
      self.viewedNotificationIds = new Set()
      self.hasFailed = false
    },
    /** The loaded span only grows. */
    updateTimestamps(newest?: number | null, oldest?: number | null) {
      if (oldest && (!self.oldestTimestamp || oldest < self.oldestTimestamp)) self.oldestTimestamp = oldest
      if (newest && (!self.newestTimestamp || newest > self.newestTimestamp)) self.newestTimestamp = newest
    },
    addViewedNotificationIds(ids: string | string[]) {
      for (const id of [ids].flat()) self.viewedNotificationIds.add(id)
    },
    clearViewedNotificationIds: () => self.viewedNotificationIds.clear(),
  }))
  .actions((self) => {
    const askForPage = (span: Span): Flow<Result<NotificationsPage> | Stale> =>
      callApi(self, (api) =>
        api.getNotifications({
          limit: GET_NOTIFICATION_LIMIT,
          categories: self.category === 'All' ? undefined : [self.category],
          ...span,
        }),
      )

    return {
      /** Loads the next older page. */
      fetchNotifications: flow(function* (): Flow<Result | Stale | undefined> {
        if (self.loadingNotifications || !self.hasMore) return
        self.loadingNotifications = true
        self.hasFailed = false
        const result = yield* askForPage({ beforeTimestamp: self.oldestTimestamp })
        if (result.kind === 'stale') return result // the sign-out has emptied the feed
        self.loadingNotifications = false
        self.hasFailed = result.kind !== 'ok'
        if (result.kind !== 'ok') return result

        const held = new Set(self.notifications.map(({ id }) => id))
        const page = onlyValid(NotificationModel, result.notifications)
        self.notifications.push(...page.filter(({ id }) => !held.has(id)))
        self.updateTimestamps(result.newestTimestamp, result.oldestTimestamp)
        self.hasMore = result.notifications?.length >= GET_NOTIFICATION_LIMIT
        return result
      }),

      /** Loads all that came since the last request: after a burst, several pages. */
      fetchNewNotifications: flow(function* (): Flow<Result | Stale> {
        if (self.loadingNewNotifications) return { kind: 'stale' }
        self.loadingNewNotifications = true
        self.hasFailed = false
        const afterTimestamp = self.newestTimestamp
        const found = new Map<string, NotificationRecord>()
        let beforeTimestamp: number | null = null
        let newestTimestamp: number | null = null
        let isMoreLikely = true
        while (isMoreLikely) {
          const result: Result<NotificationsPage> | Stale = yield* askForPage({ beforeTimestamp, afterTimestamp })
          if (result.kind === 'stale') return result
          if (result.kind !== 'ok') {
            self.loadingNewNotifications = false
            self.hasFailed ||= !self.notifications.length
            return result // a part of them would leave a gap that no later request fills
          }
          const known = found.size
          for (const one of onlyValid(NotificationModel, result.notifications)) found.set(one.id, one)
          newestTimestamp ??= result.newestTimestamp
          beforeTimestamp = result.oldestTimestamp
          const isFull = result.notifications?.length >= GET_NOTIFICATION_LIMIT
          isMoreLikely = afterTimestamp !== null && isFull && found.size > known
        }
        self.loadingNewNotifications = false
        for (const one of self.notifications.filter(({ id }) => found.has(id))) self.notifications.remove(one)
        self.notifications.unshift(...found.values())
        self.updateTimestamps(newestTimestamp, beforeTimestamp)
        return { kind: 'ok' }
      }),
    }
  })

export interface NotificationFeed extends Instance<typeof NotificationFeedListDataModel> {}
