import type { Cases } from '../testing/cases'
import type { shareLinks } from './share-links'

export const shareLinksCases: Cases<typeof shareLinks> = {
  getEventDynamicLink: { args: ['eventId'], asks: 'GET /dynamic-links/event/eventId', gives: 'data' },
  getUserProfileDynamicLink: { args: ['userId'], asks: 'GET /dynamic-links/user/userId', gives: 'data' },
  getUserMediaDynamicLink: {
    args: ['userId', 'mediaId'],
    asks: 'GET /dynamic-links/user/userId/media/mediaId',
    gives: 'data',
  },
  getUserActivityDynamicLink: {
    args: ['userId', 'activityId'],
    asks: 'GET /dynamic-links/user/userId/activity/activityId',
    gives: 'data',
  },
  getCommunityDynamicLink: { args: ['communityId'], asks: 'GET /dynamic-links/community/communityId', gives: 'data' },
  getCommunityMediaDynamicLink: {
    args: ['communityId', 'mediaId'],
    asks: 'GET /dynamic-links/community/communityId/media/mediaId',
    gives: 'data',
  },
  getEventMediaDynamicLink: {
    args: ['eventId', 'mediaId'],
    asks: 'GET /dynamic-links/event/eventId/media/mediaId',
    gives: 'data',
  },
  getMatchDetailsDynamicLink: {
    args: ['gameId', 'userId', 'matchStatsId'],
    asks: 'GET /dynamic-links/match-details/gameId/userId/matchStatsId',
    gives: 'data',
  },
}
