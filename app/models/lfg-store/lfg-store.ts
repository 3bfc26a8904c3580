import type { LFGEventRecord } from 'app/api/records/lfg'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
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
    cancelCurrentLFGEvent: flow(function* (): Flow<boolean> {
      const { currentLFGEvent } = self
      if (!currentLFGEvent) return false
      const { kind } = yield* ask(self, (api) => api.deleteLFGEvent(currentLFGEvent.id))
      if (kind !== 'ok') void self.getCurrentLFGEvent()
      return kind === 'ok'
    }),
    clearUserData() {
      self.currentLFGEvent = undefined
    },
  }))

export interface LFGStore extends Instance<typeof LFGStoreModel> {}
