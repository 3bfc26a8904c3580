import type { EventResultsRecord } from 'app/api/records/event-results'
import type {
  EventRecord,
  EventRequirementRecord,
  PublicTeamOptionRecord,
  RepresentCommunityOptionRecord,
} from 'app/api/records/events'
import type { MediaPage } from 'app/api/records/posts'
import type { Http } from '../http'
import { path } from '../path'

/** Slow on the server: longer timeout. */
const PATIENT = { timeout: 30_000 }

export const events = ({ get, post, remove }: Http) => ({
  fetchEvent: (eventId: string) => get(path`/events/${eventId}`, (event: EventRecord) => ({ event }), PATIENT),
  fetchEventResults: (eventId: string, { leaderboardResultsLimit }: { leaderboardResultsLimit?: number } = {}) =>
    get(
      path`/events/${eventId}/results?` +
        (leaderboardResultsLimit ? path`&leaderboardResultsLimit=${leaderboardResultsLimit}` : ''),
      (results: EventResultsRecord) => ({ results }),
      PATIENT,
    ),

  fetchEventRequirements: (eventId: string) =>
    get(path`/events/${eventId}/requirements`, (requirements: EventRequirementRecord[]) => ({ requirements })),
  fetchEventRepresentCommunityOptions: (eventId: string, requirementId: string) =>
    get(
      path`/events/${eventId}/requirements/${requirementId}/represent-community-options`,
      (communityOptions: RepresentCommunityOptionRecord[]) => ({ communityOptions }),
    ),
  chooseEventRepresentCommunity: (eventId: string, requirementId: string, communityId: string) =>
    post(path`/events/${eventId}/requirements/${requirementId}/represent-community-choice`, {
      community_id: communityId,
    }),
  fetchEventPublicTeamOptions: (eventId: string, requirementId: string) =>
    get(
      path`/events/${eventId}/requirements/${requirementId}/public-team-options`,
      (publicTeamOptions: PublicTeamOptionRecord[]) => ({ publicTeamOptions }),
    ),
  chooseEventPublicTeam: (eventId: string, requirementId: string, optionId: string) =>
    post(path`/events/${eventId}/requirements/${requirementId}/public-team-choice`, {
      events_requirements_public_team_option_id: optionId,
    }),

  joinEvent: (eventId: string) => post(path`/events/${eventId}/join`),
  leaveEvent: (eventId: string) => post(path`/events/${eventId}/leave`),
  saveEvent: (eventId: string) => post(path`/events/${eventId}/save`),
  unsaveEvent: (eventId: string) => post(path`/events/${eventId}/unsave`),
  inviteFriendsToEvent: (eventId: string, userIds: string[]) => post(path`/events/${eventId}/invites`, { userIds }),

  fetchEventMedia: (eventId: string, limit?: number, offset?: number) =>
    get(path`/events/${eventId}/media`, (data: MediaPage) => ({ data }), {
      params: { limit, offset },
    }),
  deleteEventMedia: (communityId: string, eventId: string, mediaId: string) =>
    remove(path`/communities/${communityId}/events/${eventId}/media/${mediaId}`),
})
