import type { Result } from 'app/api/result'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { applySnapshot, cast, flow, type Instance, type SnapshotIn } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, okIfGone, orSignOut, type Stale } from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { setters } from '../helpers/setters'
import type { GameVerificationModel } from './game'
import { GameCatalogueModel } from './game-catalogue'
import { preferenceActions } from './preference-actions'

export const GameStoreModel = GameCatalogueModel.named('GameStore')
  .views((self) => ({
    get currentGameGroupMemberCount() {
      return self.currentGamePreferences?.selectedRoleSet?.teamSize ?? 0
    },
    /** The selected preferences, as matchmaking requests send them. */
    get currentGamePreferenceChoices() {
      const {
        selectedMapKeys = [],
        selectedRoleKeys = [],
        selectedMatchTypes,
        selectedCharacterKeys,
      } = self.currentGamePreferences ?? {}
      return {
        maps: selectedMapKeys,
        roles: selectedRoleKeys,
        matchTypes: selectedMatchTypes,
        characters: selectedCharacterKeys,
      }
    },
    isConnected(gameId: string, platformId: string) {
      const accounts = self.userGames.find(({ game_id }) => game_id?.id === gameId)?.platforms ?? []
      return accounts.some(({ platform }) => platform?.id === platformId)
    },
  }))
  .actions(preferenceActions)
  .actions((self) => ({
    ...setters(self, 'currentGamePlatform', 'gameConnectSource', 'gameConnectBannerDismissed'),

    /** Loads the catalogue too, which the user's games refer to. Parts that fail keep their data. */
    getUserGames: flow(function* (): Flow {
      const { userStore } = self.rootStore
      const { session } = userStore
      self.userGamesState = 'pending'
      for (const load of [self.getPlatforms, self.getGames, self.getUserGameVerifications]) {
        yield load()
        if (userStore.session !== session) return // signed out meanwhile
      }
      if (self.currentGame && !self.currentGamePreferences) yield self.fetchGamePreferences(self.currentGame.id)
      if (userStore.session !== session) return // signed out meanwhile

      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'own games', (api) => api.getGamesForUser()),
      )
      if (result.kind === 'stale') return
      if (result.kind === 'ok') {
        replaceItems(self.userGames, result.games)
        self.areUserGamesKnown = true
        self.choosePlatform() // a search restored at start-up selects its game before this
      }
      self.userGamesState = result.kind === 'ok' ? 'done' : 'error'
      self.gameStoreSetupDone = true
    }),
  }))
  .actions((self) => ({
    /** For callers that changed nothing: does nothing while a request is pending. */
    async ensureUserGames(): Promise<void> {
      if (self.userGamesState !== 'pending') await self.getUserGames()
    },
    /** Reloads after a change, with retries: until then, a game that was just connected would be offered again. */
    async showChangedGames(): Promise<void> {
      const load = async () => {
        await self.getUserGames()
        return self.userGamesState !== 'error'
      }
      if (!(await load())) void retry(self, 'own games', load)
    },
  }))
  .actions((self) => ({
    setCurrentGameVerification(verification: SnapshotIn<typeof GameVerificationModel>) {
      self.currentGameVerification = cast(verification)
    },
    clearCurrentGameVerification() {
      self.currentGameVerification = undefined
    },
    saveGameVerification: flow(function* (): Flow<Result<{ status?: string; message?: string }> | Stale> {
      const { game, platform, gamerTag, additonalAnswers } = self.currentGameVerification ?? {}
      if (!game) return { kind: 'bad-request' }
      const answers = Object.fromEntries(additonalAnswers ?? [])
      const result = yield* orSignOut(
        self,
        callApi(self, (api) => api.saveGameVerification({ game, platform, gamerTag, additonalAnswers: answers })),
      )
      if (result.kind === 'ok') yield self.showChangedGames()
      return result
    }),

    /** Not optimistic: the games reload afterwards, even after a failure. */
    removeUserGame: flow(function* (gameId: string, platformId: string): Flow<Result | Stale> {
      const result = yield* okIfGone(callApi(self, (api) => api.removeUserGame(gameId, platformId)))
      if (result.kind !== 'stale') yield self.showChangedGames()
      return result
    }),
    removeUserGameVerifications: flow(function* (gameId: string): Flow<Result | Stale> {
      const result = yield* okIfGone(callApi(self, (api) => api.removeUserGameVerifications(gameId)))
      if (result.kind !== 'stale') yield self.showChangedGames()
      return result
    }),

    /** Saves the token from the game's sign-on. */
    verifyRiotGame: flow(function* (token: string, gameId: string): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.verifyRiotGame(token, gameId))
      if (result.kind === 'stale') return result
      const isVerified = result.kind === 'ok'
      if (isVerified) self.rootStore.gameVerificationStore.addNewVerifiedGameID(gameId)
      trackHeapEvent({
        name: isVerified ? 'game-connect-success' : 'game-connect-fail',
        payload: { game_id: gameId, source: self.gameConnectSource },
      })
      if (isVerified) yield self.showChangedGames()
      return result
    }),

    /** Loads only once: games change only through the user's own actions. */
    async loadForUser(): Promise<void> {
      const isLoaded = () =>
        self.userGamesState === 'done' && self.getGamesState === 'done' && self.platforms.length > 0
      const load = async () => {
        if (!isLoaded()) await self.ensureUserGames()
        return isLoaded()
      }
      if (!(await load())) void retry(self, 'games', load)
    },
    /**
     * The first game may have been connected on another device, or a pending one accepted in the game. Preferences are
     * missing if their request failed.
     */
    async afterReturn(): Promise<void> {
      const isWaiting = !self.userGames.length || self.pendingVerifiedGameArray.length > 0
      if (self.areUserGamesKnown && isWaiting) await self.ensureUserGames()
      if (self.currentGame && !self.currentGamePreferences) await self.fetchGamePreferences(self.currentGame.id)
    },
    clearUserData() {
      applySnapshot(self, {})
    },
  }))

export interface GameStore extends Instance<typeof GameStoreModel> {}
