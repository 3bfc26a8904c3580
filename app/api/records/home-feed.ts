import type { ServerDate } from './common'
import type { LFGEventRecord } from './lfg'
import type { LobbyRecord } from './lobbies'
import type { UserMediaRecord } from './posts'

/** An editorial tile of the feed. */
export interface HomeTileRecord {
  id: string
  title: string
  tileImage?: string | null
  /** Markdown. */
  content?: string | null
  contentType: string
  tileSize: string
  subHeader?: string | null
  tileTitle?: string | null
  tileSubHeader?: string | null
  tileTextColor?: string | null
  tileTextVerticalAlign?: 'top' | 'center' | 'bottom'
  bubbleText?: string | null
  bubbleColor?: string | null
  bubbleTextColor?: string | null
  bubbleBorderColor?: string | null
  bubbleType?: string | null
  bubbleTime?: ServerDate
  priority?: number
  game_id?: string | null
  community_ids?: string[] | null
}

export interface HomeFeedRecord {
  featured?: HomeTileRecord[]
  lfgBeacons?: LFGEventRecord[]
  friendActivity?: LobbyRecord[]
  patchNotes?: HomeTileRecord[]
  content?: (HomeTileRecord | UserMediaRecord)[]
}
