import type { ExternalMediaRecord } from 'app/api/records/posts'

type ShareType =
  | 'event'
  | 'event-media'
  | 'user-profile'
  | 'user-media'
  | 'user-activity'
  | 'community'
  | 'community-media'
  | 'match-details'
  | (string & {})

/** Something that can be posted, sent to a friend or turned into a link. */
export interface ShareObject {
  share_type: ShareType
  data: Record<string, string | null | undefined>
}

export const shareObjectFromExternalMedia = ({
  type,
  url,
  videoUrl,
  imageUrl,
}: ExternalMediaRecord & { url: string }): ShareObject => ({ share_type: type, data: { url, videoUrl, imageUrl } })
