/** The server may find other kinds of media behind a link. */
export type ShareType =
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

/** Something that can be posted, sent to a friend or turned into a link. Its type tells which ids or addresses it holds. */
export interface ShareObject {
  share_type: ShareType
  data: Record<string, string | null | undefined>
}
