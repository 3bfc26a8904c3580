import type { GameConnectRecord } from 'app/api/records/games'
import { getErrorHelpLink, getErrorMessage } from 'app/utils/error-message'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const states = ['loading', 'start', 'pending', 'cancel', 'done', 'error'] as const

export const GameConnectStoreModel = types
  .model('GameConnectStore', {
    /** The game account behind the scanned code. */
    gameConnectData: types.frozen<GameConnectRecord | undefined>(),
    /** Null when there is nothing to connect. */
    gameConnectState: types.maybeNull(types.enumeration(states)),
    gameConnectErrorMessage: '',
    gameConnectErrorHelpLink: '',
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    startGameConnect: flow(function* (code: string): Flow {
      self.gameConnectState = 'loading'
      const result = yield* ask(self, (api) => api.gameConnectScanCode(code))
      if (result.kind === 'ok') {
        self.gameConnectData = result.gameConnect
        self.gameConnectState = 'start'
      } else if (result.kind === 'stale') {
        self.gameConnectState = null
      } else {
        self.gameConnectErrorMessage = getErrorMessage(result)
        self.gameConnectErrorHelpLink = getErrorHelpLink(result)
        self.gameConnectState = 'error'
      }
    }),
  }))

export interface GameConnectStore extends Instance<typeof GameConnectStoreModel> {}
