import type { LFGEventRecord } from 'app/api/records/lfg'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const LFGStoreModel = types
  .model('LFGStore', { currentLFGEvent: types.frozen<LFGEventRecord | undefined>() })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    /** The user's matchmaking event. An accepted one is kept when the server no longer lists it. */
    getCurrentLFGEvent: flow(function* (): Flow {
      const result = yield* ask(self, (api) => api.getPendingLFGEventForUser())
      if (result.kind === 'stale') return
      if (result.kind === 'ok') self.currentLFGEvent = result.lfgEvent
      else if (self.currentLFGEvent?.status !== 'accepted') self.currentLFGEvent = undefined
    }),
  }))
  .actions((self) => ({
    cancelCurrentLFGEvent: flow(function* (): Flow<Result | Stale | undefined> {
      const { currentLFGEvent } = self
      if (!currentLFGEvent) return
      const result = yield* ask(self, (api) => api.deleteLFGEvent(currentLFGEvent.id))
      if (result.kind !== 'ok') void self.getCurrentLFGEvent()
      return result
    }),
    clearUserData() {
      self.currentLFGEvent = undefined
    },
  }))

export interface LFGStore extends Instance<typeof LFGStoreModel> {}
