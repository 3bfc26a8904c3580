import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { safeNumber } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** A conversation. */
export const DirectMessageContextModel = types
  .model('DirectMessageContext', {
    id: types.identifier,
    unreadCount: safeNumber(),
    latestViewedDMId: types.maybeNull(types.string),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    getUnreadMessagesData: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getDMContextUnreadCount(self.id))
      if (result.kind !== 'ok') return
      self.unreadCount = result.count
      self.latestViewedDMId = result.latestViewedDMId
    }),
  }))

export interface DirectMessageContext extends Instance<typeof DirectMessageContextModel> {}
