import type { ServerDate } from './common'
import type { LolMatchRecord, ValorantMatchRecord } from './match-stats'

export interface GroupRecord {
  id: string
  name: string
  img_url?: string | null
  public: boolean | number
}

export interface GroupMemberRecord {
  user_id: string
  username: string
  profilePicUrl: string
}

export interface GroupMemberRoleRecord extends GroupMemberRecord {
  role: string
  addedByUsername: string
}

export interface GroupInvitedMemberRecord extends GroupMemberRecord {
  group_invite_id: string
  group_id: string
}

export interface GroupInfoRecord {
  membersCount: number
  sessionsCount: number
  postsCount: number
}

export interface GroupGameRecord {
  game_id: string
  name: string
  img_src: string
  /** Members who play this game. */
  userIds: string[]
}

export interface PlaySessionRecord {
  game_id: string
  gameName: string
  users: GroupMemberRecord[]
  timestamp?: ServerDate
  endTimestamp: number
  userMatches: PlaySessionMatchRecord[]
}

interface BestPlayer {
  mapName: string
  mvpUserId: string
  mvpProfilePicUrl: string
  mvpUsername: string
}

export type PlaySessionMatchRecord =
  | (Omit<ValorantMatchRecord, 'rankIconUrl' | 'rankChangeIconUrl' | 'characterImgUrl'> &
      BestPlayer & { mvpScore: number })
  | (Omit<LolMatchRecord, 'characterImgUrl'> &
      BestPlayer & { mvpKDA: number; creepScore: number; killParticipation: number })
