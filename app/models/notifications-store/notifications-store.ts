import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { safeNumber } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const UnreadNotificationCountsModel = types.model('UnreadNotificationCounts', {
  /** In all categories. */
  count: safeNumber(),
  categories: types.map(types.number),
})

export const NotificationStoreModel = types
  .model('NotificationsStore', {
    unreadCounts: types.optional(types.maybeNull(UnreadNotificationCountsModel), {}),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get totalUnreadCount() {
      return self.unreadCounts?.count ?? 0
    },
  }))
  .actions((self) => ({
    getNotificationsUnreadCount: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getNotificationsUnreadCount())
      if (result.kind === 'ok') self.unreadCounts = UnreadNotificationCountsModel.create(result.data)
    }),
  }))
  .actions((self) => ({
    afterUserSet: () => self.getNotificationsUnreadCount(),
    clearUserData() {
      self.unreadCounts = UnreadNotificationCountsModel.create()
    },
  }))

export interface NotificationStore extends Instance<typeof NotificationStoreModel> {}
