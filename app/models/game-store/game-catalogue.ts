import { flow, type Instance, types } from 'mobx-state-tree'
import { callApiLatest, type Flow, orSignOut } from '../helpers/call-api'
import { replaceItems } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { LFGPreferencesModel } from '../records/lfg-preferences'
import {
  GameModel,
  GameVerificationModel,
  gameReference,
  PlatformModel,
  platformReference,
  UserGameModel,
} from './game'

const RequestState = types.maybe(types.enumeration(['pending', 'done', 'error']))

/** All games of the server, and those of the signed-in user. */
export const GameCatalogueModel = types
  .model({
    games: types.array(GameModel),
    platforms: types.array(PlatformModel),
    userGames: types.array(UserGameModel),
    /** The game selected for matchmaking. */
    currentGame: gameReference,
    currentGamePlatform: platformReference,
    /** The draft being edited. */
    currentGameVerification: types.maybe(GameVerificationModel),
    gameVerifications: types.array(GameVerificationModel),
    /** The current game's preferences as saved on the server. */
    currentGamePreferences: types.maybe(LFGPreferencesModel),
    draftGamePreferences: types.maybe(LFGPreferencesModel),
    /** For each of the lobby's games, in the lobby's order. */
    allGamesPreferences: types.maybe(types.array(LFGPreferencesModel)),
    getGamesState: RequestState,
    userGamesState: RequestState,
    /** False until loaded: before that, an empty list doesn't mean that the user has no games. */
    areUserGamesKnown: false,
    gameConnectBannerDismissed: false,
    /** Whether the first load of the user's games has ended, successfully or not. */
    gameStoreSetupDone: false,
  })
  .volatile(() => ({
    /** Where the user started to connect a game, for analytics. */
    gameConnectSource: null as string | null,
    /** The current game's preferences failed to load. */
    hasPreferencesError: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    /** Ids. Games that are missing in the catalogue are left out, here and below. */
    get verifiedGameArray() {
      return self.userGames.flatMap(({ game_id: game }) => (game ? [game.id] : []))
    },
    /** Ids. */
    get pendingVerifiedGameArray() {
      const pending = self.gameVerifications.filter(({ steps_data }) => steps_data?.userActionStatus === 'PENDING')
      return pending.flatMap(({ game }) => (game ? [game.id] : []))
    },
  }))
  .views((self) => ({
    get userGamesArray() {
      return self.games.filter(({ id }) => self.verifiedGameArray.includes(id))
    },
  }))
  .actions((self) => ({
    getPlatforms: flow(function* (): Flow {
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'platforms', (api) => api.getPlatforms()),
      )
      if (result.kind === 'ok') replaceItems(self.platforms, result.platforms)
    }),
    getGames: flow(function* (): Flow {
      self.getGamesState = 'pending'
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'games', (api) => api.getGames()),
      )
      if (result.kind === 'stale') return
      if (result.kind === 'ok') {
        // Default joins are loaded separately, and would be lost.
        const joins = new Map(
          self.games.map(({ id, defaultCommunityJoins, defaultEventJoins }) => [
            id,
            { defaultCommunityJoins: [...defaultCommunityJoins], defaultEventJoins: [...defaultEventJoins] },
          ]),
        )
        replaceItems(
          self.games,
          result.games?.map((game) => ({ ...game, ...joins.get(game.id) })),
        )
      }
      self.getGamesState = result.kind === 'ok' ? 'done' : 'error'
    }),
    getUserGameVerifications: flow(function* (): Flow {
      const result = yield* orSignOut(
        self,
        callApiLatest(self, 'verifications', (api) => api.getGameVerifications()),
      )
      if (result.kind === 'ok') replaceItems(self.gameVerifications, result.gameVerifications)
    }),
  }))

export interface GameCatalogue extends Instance<typeof GameCatalogueModel> {}
