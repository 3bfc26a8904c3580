import type { Game, UserGame } from 'app/api/records/games'
import { flow, type Instance, types } from 'mobx-state-tree'
import { askAsUser, type Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const GameStoreModel = types
  .model('GameStore', {
    games: types.frozen<Game[]>([]),
    userGames: types.frozen<UserGame[]>([]),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    getUserGames: flow(function* (): Flow {
      const all = yield* askAsUser(self, (api) => api.getGames())
      if (all.kind === 'ok') self.games = all.games
      const own = yield* askAsUser(self, (api) => api.getGamesForUser())
      if (own.kind === 'ok') self.userGames = own.games
    }),
    clearUserData() {
      self.userGames = []
    },
  }))

export interface GameStore extends Instance<typeof GameStoreModel> {}
