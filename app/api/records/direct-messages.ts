import type { ServerDate } from './common'
import type { UserMediaRecord } from './posts'

export interface DMUserRecord {
  user_id: string
  username: string
  profilePicUrl: string
  verified?: number | null
}

export type DMContextType = 'users' | 'groups' | 'event-teams' | 'lobbies'

interface DMContextFields {
  id: string
  context?: DMContextType | null
  /** The group or event team that the conversation belongs to. */
  object_id?: string | null
  unique_hash?: string | null
  view_permission?: string | null
  post_permission?: string | null
  voice_permission?: string | null
  created_at?: ServerDate
  name?: string | null
  lastMessageText?: string | null
  lastMessageTimestamp?: number | null
  hasUnread?: boolean | null
  unreadCount?: number
  latestViewedDMId?: string | null
  subtext?: string | null
  header_subtitle?: string | null
  event_id?: string | null
  is_admin_support?: number | null
  is_pending_message_request?: number | null
  message_request_sender_user_id?: string | null
}

/** A conversation as sent by the server: members have their user id as `id`. */
export interface DMContextRecord extends DMContextFields {
  users: (Omit<DMUserRecord, 'user_id'> & { id?: string | null })[]
}

/** A conversation as used in the app. */
export interface DMContext extends DMContextFields {
  users: DMUserRecord[]
}

export interface DMRecord {
  id: string
  user_id: string
  direct_messages_context_id: string
  /** "text", "image", "video", or the type of a shared object. */
  type: string
  media_url?: string | null
  thumbnail_img_url?: string | null
  text?: string | null
  profilePicUrl?: string | null
  archived?: boolean | number | null
  created_at?: ServerDate
  updated_at?: ServerDate
  width_original?: number | null
  height_original?: number | null
  shared_user_media_id?: string | null
  /** Idempotency key, by which the sender's device recognises the message. */
  key?: string | null
  /** The shared post; only present when messages are requested by id. */
  userMedia?: UserMediaRecord | null
}

/** Paths of the conversation in the live database. */
export interface DMDBPaths {
  messagesDBPath: string
  activeUsersDBPath: string
}

export interface UnreadDMsRecord {
  unreadContextCount: number
  unreadMessageCount: number
}
