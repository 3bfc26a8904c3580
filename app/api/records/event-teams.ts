import type { ServerDate } from './common'

export interface EventTeamRecord {
  id: string
  name: string
  event_id: string
  team_size: number
  created_at?: ServerDate
  updated_at?: ServerDate
  /** The viewer's role; "owner" leads the team. */
  role?: string | null
  members?: EventTeamMemberRecord[]
  inviteableFriends?: EventTeamFriendRecord[]
  isTeamFull?: boolean | null
  /** Members can't leave any more, and the team can't be deleted. */
  isTeamLocked?: boolean | null
}

interface EventTeamMemberRecord {
  user_id: string
  username: string
  profilePicUrl?: string | null
  isPendingInvite: boolean
  isLeader: boolean
  event_team_id: string
  verified?: boolean | null
}

/** A friend of the user, who can be invited unless already invited or on the team. */
export interface EventTeamFriendRecord {
  user_id: string
  username: string
  profilePicUrl?: string | null
  onYourTeam: boolean
  onOtherTeam: boolean
  invited: boolean
}

export interface EventTeamInviteRecord {
  id: string
  event_team_id: string
  from_user_id: string
  to_user_id: string
  status: string
  expires_at?: ServerDate
  created_at?: ServerDate
  updated_at?: ServerDate
  eventTeam: EventTeamRecord
}
