import type { ServerDate } from './common'
import type { UserMatchRecord } from './match-stats'

export interface LobbyRecord {
  id: string
  /** A custom name, set by the leader. */
  name?: string | null
  displayName: string
  purpose: string
  lead_user_id: string
  updated_at?: ServerDate
  created_at?: ServerDate
  is_private: number
  request_to_join: number
  members_can_invite: number
  lobbyUsers: LobbyUserRecord[]
  userInDiscordChannel: boolean
  discordVoiceChannelUrl?: string
  room_id?: string | null
  matchHistory?: UserMatchRecord[]
}

export interface LobbyUserRecord {
  user_id: string
  username: string
  profilePicUrl: string
  userInDiscordChannel?: boolean
  lobby_request_id?: string
}

/** An invitation, or a request to join. */
export interface LobbyRequestRecord {
  lobby_request_id: string
  lobby_id: string
  user_id: string
  username: string
  profilePicUrl: string
}

export interface LobbySettings {
  lobbyId: string
  name?: string | null
  isPrivate?: boolean | number
  requestToJoin?: boolean | number
  membersCanInvite?: boolean | number
}

export type EndorsementType = 'good-teammate' | 'game-leader' | 'positive-person' | 'good-teacher'
