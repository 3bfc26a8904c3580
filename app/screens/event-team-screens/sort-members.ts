import type { EventTeamMember } from 'app/models/event-store/event-team'
import { compareText } from 'app/utils/compare-text'

type Place = Pick<EventTeamMember, 'username' | 'isLeader' | 'isPendingInvite'>

/** The leader first, those who haven't answered yet last. */
export const sortMembers = (one: Place, other: Place) =>
  Number(other.isLeader) - Number(one.isLeader) ||
  Number(one.isPendingInvite) - Number(other.isPendingInvite) ||
  compareText(one.username, other.username)
