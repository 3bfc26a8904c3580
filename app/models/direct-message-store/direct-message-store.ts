import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { fits } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { DirectMessageContextModel } from './direct-message-context'

const DirectMessageUnreadCountModel = types.model('DirectMessageUnreadCount', {
  unreadMessageCount: 0,
  /** Number of conversations with unread messages. */
  unreadContextCount: 0,
})

export const DirectMessageStoreModel = types
  .model('DirectMessageStore', {
    dmContexts: types.map(DirectMessageContextModel),
    unreadCount: types.optional(DirectMessageUnreadCountModel, {}),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getContext: (id: string) => self.dmContexts.get(id) ?? null,
  }))
  .actions((self) => ({
    /** Conversations that the server no longer lists are kept. */
    getAllDMContexts: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getAllDMContexts())
      if (result.kind !== 'ok') return
      for (const { id, unreadCount, latestViewedDMId } of result.dmContexts) {
        const known = self.dmContexts.get(id)
        self.dmContexts.set(id, {
          id,
          unreadCount: unreadCount ?? known?.unreadCount,
          latestViewedDMId: latestViewedDMId ?? known?.latestViewedDMId,
        })
      }
    }),
    getAllUnreadMessageCount: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getAllDMUnreadCount({ excludeContextTypes: ['lobbies'] }))
      if (result.kind !== 'ok' || !fits(DirectMessageUnreadCountModel, result.data)) return
      self.unreadCount = DirectMessageUnreadCountModel.create(result.data)
    }),
  }))
  .actions((self) => ({
    afterUserSet() {
      void self.getAllUnreadMessageCount()
      return self.getAllDMContexts()
    },
    clearUserData() {
      self.dmContexts.clear()
      self.unreadCount = DirectMessageUnreadCountModel.create()
    },
  }))

export interface DirectMessageStore extends Instance<typeof DirectMessageStoreModel> {}
