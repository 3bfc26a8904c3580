import type { UserMatchRecord } from 'app/api/records/match-stats'
import { type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeServerDate, safeString } from '../helpers/fields'

const person = {
  user_id: types.string,
  username: types.string,
  profilePicUrl: safeString(),
}

export const LobbyUserModel = types.model('LobbyUser', {
  ...person,
  userInDiscordChannel: safeBoolean(),
  lobby_request_id: safeString(),
})
export interface LobbyUser extends Instance<typeof LobbyUserModel> {}

/** An invitation to a lobby. Both ids are empty until the server lists it. */
export const LobbyRequestModel = types.model('LobbyRequest', {
  ...person,
  lobby_request_id: types.string,
  lobby_id: types.string,
})
export interface LobbyRequest extends Instance<typeof LobbyRequestModel> {}

/** A lobby: the user's own, or one that friends are in. Flags are 1 or 0. */
export const LobbyModel = types
  .model('Lobby', {
    id: types.identifier,
    /** A custom name, set by the leader. */
    name: types.maybeNull(types.string),
    displayName: types.optional(types.string, '', [undefined, null]),
    purpose: types.optional(types.string, '', [undefined, null]),
    lead_user_id: types.string,
    updated_at: safeServerDate(),
    created_at: safeServerDate(),
    is_private: types.optional(types.number, 0),
    request_to_join: types.optional(types.number, 0),
    members_can_invite: types.optional(types.number, 0),
    lobbyUsers: types.array(LobbyUserModel),
    userInDiscordChannel: safeBoolean(),
    discordVoiceChannelUrl: types.maybeNull(types.string),
    room_id: types.maybeNull(types.string),
    matchHistory: types.maybe(types.array(types.frozen<UserMatchRecord>())),
  })
  .views((self) => ({
    get lobbyName() {
      return self.name || self.displayName
    },
  }))
export interface Lobby extends Instance<typeof LobbyModel> {}

/** For filters: drops optimistic entries once the server lists the same users. */
export const notAmong =
  (listed: readonly { user_id: string }[]) =>
  ({ user_id }: { user_id: string }) =>
    !listed.some((one) => one.user_id === user_id)
