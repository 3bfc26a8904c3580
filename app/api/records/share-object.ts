interface SharedData {
  event: { event_id: string }
  'event-media': { event_id: string; media_id: string }
  'user-profile': { user_id: string }
  'user-media': { user_id: string; media_id: string }
  'user-activity': { user_id: string; activity_id: string }
  community: { community_id: string }
  'community-media': { community_id: string; media_id: string }
  'match-details': SharedMatch
  youtube: SharedVideo
  'twitch-clip': SharedVideo
  video: SharedVideo
}

export interface SharedMatch {
  user_id: string
  game_id: string
  match_stats_id: string
}

export interface SharedVideo {
  /** The link as the user gave it. */
  url: string
  videoUrl?: string | null
  imageUrl?: string | null
}

export type ShareType = keyof SharedData

/** What can be shared as a link, into a conversation or as a post. */
export type ShareObject = { [Type in ShareType]: { share_type: Type; data: SharedData[Type] } }[ShareType]
