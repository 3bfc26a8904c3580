import type { GameAuthorizationRecord } from 'app/api/records/games'
import { trackHeapEvent } from 'app/platform/analytics'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GameVerificationStoreModel = types
  .model('GameVerificationStore', {
    /** The game whose sign-on page is open. */
    currentGameID: '',
    newVerifiedGameIds: types.array(types.string),
    currentGameAuthorization: types.frozen<GameAuthorizationRecord | null>(null),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    /** The home screen shows these games as connected the next time it opens. */
    addNewVerifiedGameID(gameId: string) {
      self.newVerifiedGameIds.push(gameId)
    },
  }))
  .actions((self) => ({
    /** Completes the connection that the sign-on page was opened for; without one the token is ignored. */
    verifyRiotGame: flow(function* (token: string): Flow {
      const game_id = self.currentGameID
      if (!game_id) return
      const { kind } = yield* ask(self, (api) => api.verifyRiotGame(token, game_id))
      if (kind === 'stale') return
      if (kind === 'ok') self.addNewVerifiedGameID(game_id)
      trackHeapEvent({ name: kind === 'ok' ? 'game-connect-success' : 'game-connect-fail', payload: { game_id } })
      self.currentGameID = ''
    }),
    handleClaimCode: flow(function* (claimCode: string): Flow {
      const result = yield* ask(self, (api) => api.claimUserGameAuthorization(claimCode))
      if (result.kind === 'ok') self.currentGameAuthorization = result.data
    }),
    clearUserData() {
      self.currentGameID = ''
      self.newVerifiedGameIds.clear()
      self.currentGameAuthorization = null
    },
  }))

export interface GameVerificationStore extends Instance<typeof GameVerificationStoreModel> {}
