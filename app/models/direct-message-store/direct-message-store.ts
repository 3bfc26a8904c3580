import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const DirectMessageUnreadCountModel = types.model('DirectMessageUnreadCount', {
  unreadMessageCount: 0,
  /** Conversations with something unread in them. */
  unreadContextCount: 0,
})

export const DirectMessageStoreModel = types
  .model('DirectMessageStore', { unreadCount: types.optional(DirectMessageUnreadCountModel, {}) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    getAllUnreadMessageCount: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getAllDMUnreadCount({ excludeContextTypes: ['lobbies'] }))
      if (result.kind === 'ok') self.unreadCount = DirectMessageUnreadCountModel.create(result.data)
    }),
  }))
  .actions((self) => ({
    afterUserSet: () => self.getAllUnreadMessageCount(),
    clearUserData() {
      self.unreadCount = DirectMessageUnreadCountModel.create()
    },
  }))

export interface DirectMessageStore extends Instance<typeof DirectMessageStoreModel> {}
