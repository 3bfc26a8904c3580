/** The server may support further media types. */
type ShareType =
  | 'event'
  | 'event-media'
  | 'user-profile'
  | 'user-media'
  | 'user-activity'
  | 'community'
  | 'community-media'
  | 'match-details'
  | 'youtube'
  | 'twitch-clip'
  | 'video'
  | (string & {})

/** Something that can be posted, sent to a friend or turned into a link. The type determines its ids or URLs. */
export interface ShareObject {
  share_type: ShareType
  data: Record<string, string | null | undefined>
}
