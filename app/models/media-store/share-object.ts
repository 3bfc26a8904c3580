import type { ExternalMediaRecord, UserMediaRecord } from 'app/api/records/posts'
import type { ShareObject } from 'app/api/records/share-object'

/** Types that are a post's video, not a card in it. */
const mediaTypes = ['twitch-clip', 'youtube', 'video']

export const isMedia = (shareObject?: ShareObject | null): shareObject is ShareObject =>
  Boolean(shareObject && mediaTypes.includes(shareObject.share_type))

export const shareObjectFromExternalMedia = ({
  type,
  url,
  videoUrl,
  imageUrl,
}: ExternalMediaRecord & { url: string }): ShareObject => ({ share_type: type, data: { url, videoUrl, imageUrl } })

/** What an existing post shares, if anything. */
export function shareObjectFromPost(post: Partial<UserMediaRecord>): ShareObject | null {
  const { type, eventShare, thumbnail_img_url: imageUrl } = post
  if (type === 'event-share') return eventShare ? { share_type: 'event', data: { event_id: eventShare.id } } : null
  if (type === 'match-details')
    return {
      share_type: type,
      data: {
        user_id: post.match_details_user_id,
        game_id: post.match_details_game_id,
        match_stats_id: post.match_details_match_stats_id,
      },
    }
  if (type === 'youtube')
    return { share_type: type, data: { url: post.youtube_original_url, videoUrl: post.youtube_iframe_url, imageUrl } }
  if (type === 'twitch-clip') return { share_type: type, data: { url: '', videoUrl: post.media_url, imageUrl } }
  return null
}
