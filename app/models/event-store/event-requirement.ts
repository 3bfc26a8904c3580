import { type Instance, types } from 'mobx-state-tree'
import { safeBoolean, safeNumber, safeServerDate, safeString } from '../helpers/fields'

const text = types.maybeNull(types.string)
const number = types.maybeNull(types.number)

/** A requirement for entering an event. Only the status "fulfilled" counts as met. */
export const EventRequirementModel = types.model('EventRequirement', {
  id: types.identifier,
  event_id: types.string,
  game_id: text,
  community_id: text,
  user_id: text,
  /** "game", "community", "follow-user", "full-team", "represent-community", "verified-age" or "public-team". */
  type: types.string,
  min_skill_level: number,
  max_skill_level: number,
  updated_at: safeServerDate(),
  created_at: safeServerDate(),
  title: text,
  sub_title: text,
  img_url: text,
  team_size: number,
  teamMemberCount: safeNumber(),
  /** "unfulfilled", "pending", "fulfilled" or "unfulfillable". */
  status: safeString('unfulfilled'),
  min_age: safeNumber(null),
  /** Id of the community or public team that the user chose. It may have a leaderboard of its own. */
  groupId: safeString(),
})
export interface EventRequirement extends Instance<typeof EventRequirementModel> {}

export const EventRepresentCommunityOptionModel = types.model('EventRepresentCommunityOption', {
  community_id: safeString(),
  name: safeString(),
  img_url: safeString(),
  isMember: safeBoolean(),
  isSelected: safeBoolean(),
})

/** A public team, which anyone may join. */
export const EventPublicTeamOptionModel = types.model('EventPublicTeamOption', {
  id: safeString(),
  name: safeString(),
  img_url: safeString(),
  isSelected: safeBoolean(),
})
