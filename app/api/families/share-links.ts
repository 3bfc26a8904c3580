import type { Http } from '../http'
import { path } from '../path'

const readLink = (data: { link: string }) => ({ data })

/** Links that open the app at shared content. */
export const shareLinks = ({ get }: Http) => ({
  getEventDynamicLink: (eventId: string) => get(path`/dynamic-links/event/${eventId}`, readLink),
  getUserProfileDynamicLink: (userId: string) => get(path`/dynamic-links/user/${userId}`, readLink),
  getUserMediaDynamicLink: (userId: string, mediaId: string) =>
    get(path`/dynamic-links/user/${userId}/media/${mediaId}`, readLink),
  getUserActivityDynamicLink: (userId: string, activityId: string) =>
    get(path`/dynamic-links/user/${userId}/activity/${activityId}`, readLink),
  getCommunityDynamicLink: (communityId: string) => get(path`/dynamic-links/community/${communityId}`, readLink),
  getCommunityMediaDynamicLink: (communityId: string, mediaId: string) =>
    get(path`/dynamic-links/community/${communityId}/media/${mediaId}`, readLink),
  getEventMediaDynamicLink: (eventId: string, mediaId: string) =>
    get(path`/dynamic-links/event/${eventId}/media/${mediaId}`, readLink),
  getMatchDetailsDynamicLink: (gameId: string, userId: string, matchStatsId: string) =>
    get(path`/dynamic-links/match-details/${gameId}/${userId}/${matchStatsId}`, readLink),
})
