import type { PageRequest, Pagination } from 'app/api/records/common'
import type { EventRecord, EventsTabRecord } from 'app/api/records/events'
import type { Http } from '../http'
import { path } from '../path'

type ByUser = PageRequest & { user_id: string }
type ByCommunity = PageRequest & { community_id: string }

const readList = (events: EventRecord[]) => ({ events })

const yesterday = () => {
  const date = new Date()
  return date.setDate(date.getDate() - 1)
}

export const eventLists = ({ get, post, remove }: Http) => {
  const getPage = (address: string, { limit = 20, offset = 0 }: PageRequest) =>
    get(address, (data: { events: EventRecord[]; pagination: Pagination }) => ({ data }), { params: { limit, offset } })

  return {
    fetchEventsTabEvents: () =>
      get(
        '/events-browse',
        ({ userEvents, featuredEvents, recommendedEvents, hasMoreUserEvents, myEventsTitle }: EventsTabRecord) => ({
          userEvents,
          featuredEvents,
          recommendedEvents,
          hasMoreUserEvents,
          myEventsTitle,
        }),
      ),
    fetchMyEvents: () =>
      get('/user-events', ({ upcoming, saved, past }: Record<'upcoming' | 'saved' | 'past', EventRecord[]>) => ({
        upcomingEvents: upcoming,
        savedEvents: saved,
        pastEvents: past,
      })),
    /** Including events whose results became final since yesterday. */
    fetchUserCurrentEvents: (userId: string) =>
      get(path`/users/${userId}/current-events?finalizedAfterTimestamp=${yesterday()}`, readList),

    fetchOngoingEvents: ({ user_id, ...page }: ByUser) => getPage(path`/users/${user_id}/ongoing-events`, page),
    fetchUpcomingEvents: ({ user_id, ...page }: ByUser) => getPage(path`/users/${user_id}/upcoming-events`, page),
    fetchPastEvents: ({ user_id, ...page }: ByUser) => getPage(path`/users/${user_id}/past-events`, page),

    fetchCommunityOngoingEvents: ({ community_id, ...page }: ByCommunity) =>
      getPage(path`/communities/${community_id}/ongoing-events`, page),
    fetchCommunityUpcomingEvents: ({ community_id, ...page }: ByCommunity) =>
      getPage(path`/communities/${community_id}/upcoming-events`, page),
    fetchCommunityPastEvents: ({ community_id, ...page }: ByCommunity) =>
      getPage(path`/communities/${community_id}/past-events`, page),
    fetchCommunityUnpublishedEvents: ({ community_id, ...page }: ByCommunity) =>
      getPage(path`/communities/${community_id}/unpublished-events`, page),
    fetchCommunityEvents: (communityId: string) => get(path`/communities/${communityId}/events`, readList),

    /** A community's featured events. */
    fetchCommunityCurrentEvent: (communityId: string) =>
      get(path`/communities/${communityId}/events?featured=1`, readList),
    addCommunityCurrentEvent: (communityId: string, eventId: string) =>
      post(path`/communities/${communityId}/featured-events/${eventId}`),
    deleteCommunityCurrentEvent: (communityId: string, eventId: string) =>
      remove(path`/communities/${communityId}/featured-events/${eventId}`),
  }
}
