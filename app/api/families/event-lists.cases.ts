import { type Cases, NOW } from '../testing/cases'
import type { eventLists } from './event-lists'

const tab = {
  userEvents: [1],
  featuredEvents: [2],
  recommendedEvents: [3],
  hasMoreUserEvents: true,
  myEventsTitle: 'm',
}

export const eventListsCases: Cases<typeof eventLists> = {
  fetchEventsTabEvents: { asks: 'GET /events-browse', reply: { ...tab, id: 1 }, gives: tab },
  fetchMyEvents: {
    asks: 'GET /user-events',
    reply: { upcoming: [1], saved: [2], past: [3] },
    gives: { upcomingEvents: [1], savedEvents: [2], pastEvents: [3] },
  },
  fetchUserCurrentEvents: {
    args: ['userId'],
    asks: `GET /users/userId/current-events?finalizedAfterTimestamp=${NOW - 86_400_000}`,
    gives: 'events',
  },
  fetchOngoingEvents: [
    { args: [{ user_id: 'userId' }], asks: 'GET /users/userId/ongoing-events?limit=20&offset=0', gives: 'data' },
    {
      args: [{ user_id: 'userId', limit: 10, offset: 5 }],
      asks: 'GET /users/userId/ongoing-events?limit=10&offset=5',
      gives: 'data',
    },
  ],
  fetchUpcomingEvents: {
    args: [{ user_id: 'userId' }],
    asks: 'GET /users/userId/upcoming-events?limit=20&offset=0',
    gives: 'data',
  },
  fetchPastEvents: {
    args: [{ user_id: 'userId' }],
    asks: 'GET /users/userId/past-events?limit=20&offset=0',
    gives: 'data',
  },
  fetchCommunityOngoingEvents: {
    args: [{ community_id: 'communityId' }],
    asks: 'GET /communities/communityId/ongoing-events?limit=20&offset=0',
    gives: 'data',
  },
  fetchCommunityUpcomingEvents: {
    args: [{ community_id: 'communityId' }],
    asks: 'GET /communities/communityId/upcoming-events?limit=20&offset=0',
    gives: 'data',
  },
  fetchCommunityPastEvents: {
    args: [{ community_id: 'communityId' }],
    asks: 'GET /communities/communityId/past-events?limit=20&offset=0',
    gives: 'data',
  },
  fetchCommunityUnpublishedEvents: {
    args: [{ community_id: 'communityId' }],
    asks: 'GET /communities/communityId/unpublished-events?limit=20&offset=0',
    gives: 'data',
  },
  fetchCommunityEvents: { args: ['communityId'], asks: 'GET /communities/communityId/events', gives: 'events' },
  fetchCommunityCurrentEvent: {
    args: ['communityId'],
    asks: 'GET /communities/communityId/events?featured=1',
    gives: 'events',
  },
  addCommunityCurrentEvent: {
    args: ['communityId', 'eventId'],
    asks: 'POST /communities/communityId/featured-events/eventId',
  },
  deleteCommunityCurrentEvent: {
    args: ['communityId', 'eventId'],
    asks: 'DELETE /communities/communityId/featured-events/eventId',
  },
}
