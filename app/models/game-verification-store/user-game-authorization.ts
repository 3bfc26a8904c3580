import { type Instance, types } from 'mobx-state-tree'
import { safeString } from '../helpers/fields'

/** A game account that the user has signed in to, before it is connected. */
export const UserGameAuthorizationModel = types
  .model('UserGameAuthorization', {
    id: types.string,
    user_id: types.string,
    platform_id: safeString(null),
    game_id: safeString(null),
    external_platform_id: safeString(null),
    /** Empty until the sign-in is complete. */
    gamer_tag: safeString(null),
    /** Further data that the game needs, such as codes. */
    data: types.map(types.string),
    claim_code: safeString(),
  })
  .actions((self) => ({
    setGameId(gameId: string) {
      self.game_id = gameId
    },
    updateData(key: string, value: string) {
      self.data.set(key, value)
    },
  }))

export interface UserGameAuthorization extends Instance<typeof UserGameAuthorizationModel> {}
