import type { GameAuthorizationRecord } from 'app/api/records/games'
import type { Result } from 'app/api/result'
import { signOnByLink } from 'app/platform/links/in-app-browser'
import { randomId } from 'app/platform/random-id'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { applySnapshot, cast, flow, getSnapshot, type Instance, toGenerator, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale } from '../helpers/call-api'
import { isValid } from '../helpers/lists'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { getRSOTokens, getSteamPage, start2KAccountAuth } from './outside-sign-ons'
import { UserGameAuthorizationModel } from './user-game-authorization'

const LONGEST_SIGN_ON = 30 * 60_000

type Answer = Flow<Result | Stale | undefined>

const RIOT_GAMES = ['valorant-id', 'league-of-legends-id']
const GOLF = 'pga-tour-2k23-id'

/** Connects games whose accounts are verified by an external sign-on. */
export const GameVerificationStoreModel = types
  .model('GameVerificationStore', {
    /** The game whose sign-on page is open. Kept after the page closes: the result may still arrive as a link. */
    currentGameID: types.optional(types.maybeNull(types.string), ''),
    /**
     * Only a link with this state, before `signOnEndsAt`, completes the user's sign-on. Any other could connect
     * somebody else's account.
     */
    signOnState: '',
    signOnEndsAt: 0,
    /** Newly connected games that the home screen hasn't shown yet. */
    newVerifiedGameIds: types.array(types.string),
    currentGameAuthorization: types.maybeNull(UserGameAuthorizationModel),
  })
  .volatile(() => ({
    /** Where the user started to connect a game, for analytics. */
    gameConnectSource: null as string | null,
    loadingClaimAuthorization: false,
    /** The token being verified: one result may arrive twice. */
    verifiedToken: '',
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** The system may close the app while the sign-on page is open. Its link then restarts the app. */
    get snapshotForStorage() {
      const { currentGameID, signOnState, signOnEndsAt } = self
      return { currentGameID, signOnState, signOnEndsAt }
    },
    /** Whether `authorizeGame` can connect the game. */
    hasSignOn: (gameId?: string | null) => [...RIOT_GAMES, GOLF].includes(gameId ?? ''),
    isOwnSignOn: (state?: string) => Boolean(state) && state === self.signOnState && self.signOnEndsAt > Date.now(),
  }))
  .actions((self) => ({
    ...setters(self, 'gameConnectSource', 'currentGameID'),
    /** Returns the state to pass to the sign-on page. */
    beginSignOn() {
      self.signOnState = randomId()
      self.signOnEndsAt = Date.now() + LONGEST_SIGN_ON
      return self.signOnState
    },
    endSignOn() {
      self.signOnState = ''
    },
    /** The home screen shows these games as connected the next time it opens. */
    addNewVerifiedGameID(gameId: string) {
      self.newVerifiedGameIds.push(gameId)
    },
    clearNewVerifiedGameIDs: () => self.newVerifiedGameIds.clear(),
    clearGameAuthorization() {
      self.currentGameAuthorization = null
    },
    trackConnection(isConnected: boolean, game_id: string | null) {
      const name = isConnected ? 'game-connect-success' : 'game-connect-fail'
      trackHeapEvent({ name, payload: { game_id, source: self.gameConnectSource } })
    },
  }))
  .actions((self) => ({
    /** Completes the connection that the sign-on page was opened for; without one the token is ignored. */
    verifyRiotGame: flow(function* (token: string): Answer {
      const gameId = self.currentGameID
      if (!gameId || !token || token === self.verifiedToken) return
      self.verifiedToken = token
      const result = yield* callApi(self, (api) => api.verifyRiotGame(token, gameId))
      if (result.kind === 'stale') return result
      if (result.kind === 'ok') {
        self.addNewVerifiedGameID(gameId)
        void self.rootStore.gameStore.showChangedGames()
      } else self.verifiedToken = ''
      self.trackConnection(result.kind === 'ok', gameId)
      if (self.currentGameID === gameId) self.currentGameID = ''
      return result
    }),
  }))
  .actions((self) => ({
    authorizeRiot: flow(function* (gameId: string): Answer {
      self.currentGameID = gameId
      const tokens = yield* toGenerator(getRSOTokens(self.beginSignOn()))
      return tokens ? yield* toGenerator(self.verifyRiotGame(tokens.access_token)) : undefined
    }),
    async authorizePGATour2k23(): Promise<void> {
      await start2KAccountAuth()
    },

    handleClaimCode: flow(function* (claimCode: string): Flow<Result | Stale> {
      self.loadingClaimAuthorization = true
      const result = yield* callApi(self, (api) => api.claimUserGameAuthorization(claimCode))
      self.loadingClaimAuthorization = false
      if (result.kind !== 'ok') return result
      if (!isValid(UserGameAuthorizationModel, result.data)) return { kind: 'bad-data' }
      self.currentGameAuthorization = cast(result.data)
      return result
    }),
    patchGameAuthorization: flow(function* (): Answer {
      const authorization = self.currentGameAuthorization
      if (!authorization) return
      const record = getSnapshot(authorization) as GameAuthorizationRecord
      return yield* callApi(self, (api) => api.patchUserGameAuthorization(record))
    }),
    finishGameAuthorization: flow(function* (): Answer {
      const authorization = self.currentGameAuthorization
      if (!authorization) return
      const { id, game_id } = authorization
      const result = yield* callApi(self, (api) => api.finishUserGameAuthorization(id))
      if (result.kind === 'ok') void self.rootStore.gameStore.showChangedGames()
      if (result.kind !== 'stale') self.trackConnection(result.kind === 'ok', game_id)
      return result
    }),

    clearUserData() {
      applySnapshot(self, {})
      self.verifiedToken = ''
    },
  }))
  .actions((self) => ({
    async signInToSteam(): Promise<void> {
      await signOnByLink(getSteamPage(self.beginSignOn()))
    },
    async followClaimLink(claimCode: string, state: string): Promise<Result | Stale | undefined> {
      if (!self.isOwnSignOn(state)) return
      const result = await self.handleClaimCode(claimCode)
      if (result.kind === 'ok') self.endSignOn()
      return result
    },
    async followRiotLink(token: string, state?: string): Promise<Result | Stale | undefined> {
      return self.isOwnSignOn(state) ? self.verifyRiotGame(token) : undefined
    },
    /** Does nothing for other games, which have their own screens. */
    async authorizeGame(gameId: string): Promise<Result | Stale | undefined> {
      if (RIOT_GAMES.includes(gameId)) return self.authorizeRiot(gameId)
      if (gameId === GOLF) await self.authorizePGATour2k23()
    },
  }))

export interface GameVerificationStore extends Instance<typeof GameVerificationStoreModel> {}
