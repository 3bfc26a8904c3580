import { isUnanswered, type Result } from 'app/api/result'
import { getErrorHelpLink, getErrorMessage } from 'app/dialogs/error-message'
import { translate } from 'app/i18n/translate'
import { delayUpdate } from 'app/platform/lifecycle/hold-open'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { wait } from 'app/utils/wait'
import { addDisposer, applySnapshot, cast, flow, type Instance, types } from 'mobx-state-tree'
import { CommunityModel } from '../community-store/community'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import { safeString } from '../helpers/fields'
import { holdWhile } from '../helpers/hold-while'
import { isValid, replaceItems } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const text = () => safeString(null)

/** The game account behind a scanned code. */
const GameConnectModel = types.model('GameConnect', {
  login_code_id: text(),
  game_id: text(),
  gameName: text(),
  gameImgUrl: text(),
  gamer_tag: text(),
  game_avatar_url: text(),
  platformName: text(),
})

const states = ['loading', 'start', 'pending', 'cancel', 'done', 'error'] as const

/** How long the game may take to confirm. */
const PATIENCE = 120_000

/** Connects a game account by a code that the game shows. Its state is what the popup shows. */
export const GameConnectStoreModel = types
  .model('GameConnectStore', {
    gameConnectData: types.maybe(GameConnectModel),
    /** Null when there is nothing to connect. */
    gameConnectState: types.maybeNull(types.enumeration(states)),
    gameConnectErrorMessage: types.optional(types.maybeNull(types.string), ''),
    gameConnectErrorHelpLink: types.optional(types.maybeNull(types.string), ''),
    /** The game's official communities, once it is connected. */
    defaultCommunities: types.array(CommunityModel),
  })
  .volatile(() => ({
    /** Where the user started to connect a game, for analytics. */
    gameConnectSource: null as string | null,
    /** Incremented when the user scans, confirms or rejects a code: responses to older attempts are ignored. */
    attempt: 0,
    /** The attempt still to be confirmed in the game, which the user may also do after the time-out. */
    awaited: null as number | null,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    // The player may have to leave the app to confirm the code in the game.
    afterCreate: () =>
      addDisposer(
        self,
        holdWhile(() => self.gameConnectState !== null, delayUpdate),
      ),
    ...setters(self, 'gameConnectSource'),
    begin() {
      self.gameConnectState = 'loading'
      return ++self.attempt
    },
    clearGameConnect() {
      self.attempt++
      applySnapshot(self, { gameConnectData: {} })
    },
    displayError(error_message: string, help_link = '') {
      const { game_id } = self.gameConnectData ?? {}
      trackHeapEvent({ name: 'game-connect-error', payload: { game_id, error_message, help_link } })
      self.gameConnectState = 'error'
      self.gameConnectErrorMessage = error_message
      self.gameConnectErrorHelpLink = help_link
      self.defaultCommunities.clear()
    },
  }))
  .actions((self) => ({
    displayFailure: (result: Parameters<typeof getErrorMessage>[0]) =>
      self.displayError(getErrorMessage(result), getErrorHelpLink(result)),
    trackConnection(name: 'game-connect-success' | 'game-connect-fail') {
      trackHeapEvent({ name, payload: { game_id: self.gameConnectData?.game_id, source: self.gameConnectSource } })
    },
  }))
  .actions((self) => ({
    startGameConnect: flow(function* (code: string): Flow<Result | Stale> {
      const attempt = self.begin()
      const result = yield* callApi(self, (api) => api.gameConnectScanCode(code))
      if (attempt !== self.attempt || result.kind === 'stale') return result
      if (result.kind !== 'ok') self.displayFailure(result)
      else if (!isValid(GameConnectModel, result.gameConnect)) self.displayFailure(null)
      else {
        self.gameConnectData = cast(result.gameConnect)
        self.gameConnectState = 'start'
      }
      return result
    }),

    /** The game has confirmed. */
    gameConnectSuccess: flow(function* (): Flow {
      const { gameStore, gameVerificationStore } = self.rootStore
      const { attempt } = self
      const gameId = self.gameConnectData?.game_id
      if (gameId) {
        const result = yield* callApi(self, (api) => api.getDefaultCommunities(gameId))
        if (result.kind === 'stale') return
        // Success may be reported twice: by the response to the user's own confirmation, and by a push message.
        const isNews = attempt === self.attempt && self.gameConnectState !== 'done'
        if (isNews && result.kind !== 'ok') self.displayError(getErrorMessage(result))
        if (isNews && result.kind === 'ok') {
          self.gameConnectState = 'done'
          replaceItems(self.defaultCommunities, result.communities)
          self.trackConnection('game-connect-success')
          gameVerificationStore.addNewVerifiedGameID(gameId)
        }
      }
      yield gameStore.showChangedGames()
    }),
    /** The game has refused. It may say so after the popup was closed. */
    gameConnectDeny() {
      self.awaited = null
      if (['loading', 'start', 'pending'].includes(self.gameConnectState ?? ''))
        self.displayError(translate('gameConnect.cancelMessage'))
    },
  }))
  .actions((self) => ({
    /**
     * Requests the game's answer: no push message reports it while the phone is locked or the app in the background.
     * Confirming again only returns the code's state. Resolves to false if the request must be repeated.
     */
    askForAnswer: flow(function* (): Flow<boolean> {
      const { attempt, gameConnectState } = self
      if (gameConnectState === 'loading') return false // the user's own confirmation may still be pending
      if (self.awaited !== attempt || gameConnectState === 'done') return true
      const id = self.gameConnectData?.login_code_id ?? ''
      const result = yield* callApi(self, (api) => api.gameConnectConfirmPhone(id))
      const status = result.kind === 'ok' && attempt === self.attempt ? result.loginCodeStatus : undefined
      if (status === 'confirmed') yield self.gameConnectSuccess()
      if (status === 'denied') self.gameConnectDeny()
      return !isUnanswered(result)
    }),
  }))
  .actions((self) => ({
    async afterReturn(): Promise<void> {
      if (!(await self.askForAnswer())) void retry(self, 'answer in the game', self.askForAnswer)
    },
    confirmGameConnect: flow(function* (): Flow {
      const attempt = self.begin()
      const id = self.gameConnectData?.login_code_id ?? ''
      const result = yield* callApi(self, (api) => api.gameConnectConfirmPhone(id))
      // A push message may have brought the game's answer already.
      if (attempt !== self.attempt || self.gameConnectState !== 'loading' || result.kind === 'stale') return
      if (result.kind !== 'ok') {
        self.trackConnection('game-connect-fail')
        return self.displayFailure(result)
      }
      if (result.loginCodeStatus === 'confirmed') return void self.gameConnectSuccess()
      self.gameConnectState = 'pending'
      self.awaited = attempt
      yield wait(PATIENCE)
      if (attempt === self.attempt) yield self.askForAnswer()
      if (attempt === self.attempt && self.gameConnectState === 'pending')
        self.displayError(translate('gameConnect.timeoutError'))
    }),
    /** Cancels whatever the server responds: the user doesn't want the account. */
    cancelGameConnect: flow(function* (): Flow {
      const attempt = self.begin()
      const id = self.gameConnectData?.login_code_id ?? ''
      yield* callApi(self, (api) => api.gameConnectDenyPhone(id))
      if (attempt === self.attempt) self.gameConnectState = 'cancel'
    }),
    closeGameConnect: self.clearGameConnect,
    /** The next user must not confirm this user's code. */
    clearUserData: self.clearGameConnect,
  }))

export interface GameConnectStore extends Instance<typeof GameConnectStoreModel> {}
