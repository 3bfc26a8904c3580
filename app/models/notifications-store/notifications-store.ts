import { applySnapshot, flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { safeNumber } from '../helpers/fields'
import { fits } from '../helpers/lists'
import { MutingModel } from './muting'

const UnreadNotificationCountsModel = types.model('UnreadNotificationCounts', {
  /** Total over all categories. */
  count: safeNumber(),
  categories: types.map(types.number),
})

export const NotificationStoreModel = MutingModel.named('NotificationsStore')
  .props({
    unreadCounts: types.optional(types.maybeNull(UnreadNotificationCountsModel), {}),
  })
  .views((self) => ({
    get totalUnreadCount() {
      return self.unreadCounts?.count ?? 0
    },
  }))
  .actions((self) => ({
    getNotificationsUnreadCount: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getNotificationsUnreadCount())
      if (result.kind !== 'ok' || !fits(UnreadNotificationCountsModel, result.data)) return
      self.unreadCounts = UnreadNotificationCountsModel.create(result.data)
    }),
  }))
  .actions((self) => ({
    async afterUserSet() {
      await Promise.all([self.fetchMutedNotifications(), self.getNotificationsUnreadCount()])
    },
    clearUserData() {
      applySnapshot(self, {})
    },
  }))

export interface NotificationStore extends Instance<typeof NotificationStoreModel> {}
