import type { Api } from 'app/api/api'
import type { ShareObject } from 'app/api/records/share-object'

type Endpoint = Extract<keyof Api, `get${string}DynamicLink`>

/** The endpoint that creates the link, and the ids it takes. */
const links: Record<string, [endpoint: Endpoint, ...values: string[]]> = {
  event: ['getEventDynamicLink', 'event_id'],
  'event-media': ['getEventMediaDynamicLink', 'event_id', 'media_id'],
  'user-profile': ['getUserProfileDynamicLink', 'user_id'],
  'user-media': ['getUserMediaDynamicLink', 'user_id', 'media_id'],
  'user-activity': ['getUserActivityDynamicLink', 'user_id', 'activity_id'],
  community: ['getCommunityDynamicLink', 'community_id'],
  'community-media': ['getCommunityMediaDynamicLink', 'community_id', 'media_id'],
  'match-details': ['getMatchDetailsDynamicLink', 'game_id', 'user_id', 'match_stats_id'],
}

/** Null for types without a link, and after a failed request. */
export const getShareLink = async (api: Api, shareObject?: ShareObject | null): Promise<string | null> => {
  const [endpoint, ...values] = links[shareObject?.share_type ?? ''] ?? []
  if (!endpoint || !shareObject) return null
  const ask = api[endpoint] as (...values: string[]) => ReturnType<Api['getEventDynamicLink']>
  const result = await ask(...values.map((name) => shareObject.data[name] ?? ''))
  return result.kind === 'ok' ? result.data.link : null
}
