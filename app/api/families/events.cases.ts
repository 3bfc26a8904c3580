import type { Cases } from '../testing/cases'
import type { events } from './events'

export const eventsCases: Cases<typeof events> = {
  fetchEvent: { args: ['eventId'], asks: 'GET /events/eventId', gives: 'event' },
  fetchEventResults: [
    {
      args: ['eventId', { leaderboardResultsLimit: 250 }],
      asks: 'GET /events/eventId/results?&leaderboardResultsLimit=250',
      gives: 'results',
    },
    { args: ['eventId'], asks: 'GET /events/eventId/results?', gives: 'results' },
  ],
  fetchEventRequirements: { args: ['eventId'], asks: 'GET /events/eventId/requirements', gives: 'requirements' },
  fetchEventRepresentCommunityOptions: {
    args: ['eventId', 'requirementId'],
    asks: 'GET /events/eventId/requirements/requirementId/represent-community-options',
    gives: 'communityOptions',
  },
  chooseEventRepresentCommunity: {
    args: ['eventId', 'requirementId', 'communityId'],
    asks: 'POST /events/eventId/requirements/requirementId/represent-community-choice',
    sends: { community_id: 'communityId' },
  },
  fetchEventPublicTeamOptions: {
    args: ['eventId', 'requirementId'],
    asks: 'GET /events/eventId/requirements/requirementId/public-team-options',
    gives: 'publicTeamOptions',
  },
  chooseEventPublicTeam: {
    args: ['eventId', 'requirementId', 'optionId'],
    asks: 'POST /events/eventId/requirements/requirementId/public-team-choice',
    sends: { events_requirements_public_team_option_id: 'optionId' },
  },
  joinEvent: { args: ['eventId'], asks: 'POST /events/eventId/join' },
  leaveEvent: { args: ['eventId'], asks: 'POST /events/eventId/leave' },
  saveEvent: { args: ['eventId'], asks: 'POST /events/eventId/save' },
  unsaveEvent: { args: ['eventId'], asks: 'POST /events/eventId/unsave' },
  inviteFriendsToEvent: {
    args: ['eventId', ['a', 'b']],
    asks: 'POST /events/eventId/invites',
    sends: { userIds: ['a', 'b'] },
  },
  fetchEventMedia: { args: ['eventId', 7, 14], asks: 'GET /events/eventId/media?limit=7&offset=14', gives: 'data' },
  deleteEventMedia: {
    args: ['communityId', 'eventId', 'mediaId'],
    asks: 'DELETE /communities/communityId/events/eventId/media/mediaId',
  },
}
