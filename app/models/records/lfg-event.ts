import type { LFGEventStatus } from 'app/api/records/lfg'
import { type Instance, type ISimpleType, types } from 'mobx-state-tree'
import { gameReference } from '../game-store/game'
import { filledNumber, filledString, safeArray, safeServerDate, safeString } from '../helpers/fields'

/** Any text: a status that a newer server adds must not make the search unreadable. */
const EventStatus = types.string as unknown as ISimpleType<LFGEventStatus>
const strings = () => types.optional(types.array(types.string), [], [undefined, null])

const LFGPreferenceChoicesModel = types.model('LFGPreferenceChoices', {
  maps: strings(),
  roles: strings(),
  matchTypes: strings(),
  characters: types.maybeNull(types.array(types.string)),
})

const LFGUserModel = types.model('LFGUser', {
  id: types.string,
  username: filledString(),
  profilePicUrl: filledString(),
  /** The user's name in the game. */
  gamertag: safeString(null),
})

const UserGameStatModel = types.model('UserGameStat', {
  key: types.string,
  label: types.string,
  value: types.union(types.number, types.string),
  /** The roles that this statistic is relevant to. */
  roles: types.maybeNull(types.array(types.string)),
  order: types.maybeNull(types.number),
})
export interface UserGameStat extends Instance<typeof UserGameStatModel> {}

const UserGameStatsModel = types.model('UserGameStats', {
  rankText: safeString(null),
  iconUrl: safeString(null),
  stats: types.maybeNull(types.map(UserGameStatModel)),
})

/** The search of another member of the group. */
const LFGMemberEventModel = types.model('LFGEvent', {
  id: types.identifier,
  game_id: gameReference,
  lead_user_id: types.string,
  lfg_matchup_id: safeString(null),
  game_preferences: types.optional(LFGPreferenceChoicesModel, {}),
  stats_metadata: types.maybeNull(UserGameStatsModel),
  status: EventStatus,
  skill_level: filledNumber(),
  /** What the user plays in this group. */
  role: safeString(null),
  character_key: safeString(null),
  created_at: safeServerDate(),
  updated_at: safeServerDate(),
  lead_user: types.maybeNull(LFGUserModel),
})
export interface LFGMemberEvent extends Instance<typeof LFGMemberEventModel> {}

/** A group that is being formed. */
const LFGMatchupModel = types.model('LFGMatchup', {
  id: types.string,
  game_id: filledString(),
  preferences: types.maybeNull(LFGPreferenceChoicesModel),
  status: filledString(),
  created_at: safeServerDate(),
  updated_at: safeServerDate(),
  lfgEvents: safeArray(LFGMemberEventModel),
})

/** A user's search for people to play with, or their share of their lobby's search. */
export const LFGEventModel = LFGMemberEventModel.named('LFGEvent').props({ matchup: types.maybeNull(LFGMatchupModel) })
export interface LFGEvent extends Instance<typeof LFGEventModel> {}
