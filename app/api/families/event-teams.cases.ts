import type { Cases } from '../testing/cases'
import type { eventTeams } from './event-teams'

export const eventTeamsCases: Cases<typeof eventTeams> = {
  fetchEventCurrentTeam: { args: ['eventId'], asks: 'GET /events/eventId/current-team', gives: 'team' },
  fetchEventTeam: { args: ['teamId'], asks: 'GET /event-teams/teamId', gives: 'team' },
  checkEventTeamName: {
    args: ['eventId', 'name'],
    asks: 'POST /events/eventId/teams-check-name',
    sends: { name: 'name' },
  },
  createEventTeam: {
    args: ['eventId', 'name'],
    asks: 'POST /events/eventId/teams',
    sends: { name: 'name' },
    gives: 'team',
  },
  updateEventTeamName: {
    args: ['teamId', 'name'],
    asks: 'PATCH /event-teams/teamId/name',
    sends: { name: 'name' },
    gives: 'team',
  },
  leaveEventTeam: { args: ['teamId'], asks: 'POST /event-teams/teamId/leave' },
  deleteEventTeam: { args: ['teamId'], asks: 'DELETE /event-teams/teamId' },
  fetchEventTeamFriendsToInvite: [
    {
      args: ['eventId', 'teamId'],
      asks: 'GET /events/eventId/friends-to-invite-team?event_team_id=teamId',
      gives: 'users',
    },
    { args: ['eventId'], asks: 'GET /events/eventId/friends-to-invite-team', gives: 'users' },
  ],
  fetchEventTeamPendingInvites: {
    args: ['eventId'],
    asks: 'GET /events/eventId/pending-event-team-invites',
    gives: 'invites',
  },
  inviteEventTeamUsers: {
    args: ['teamId', ['a', 'b']],
    asks: 'POST /event-teams/teamId/invites',
    sends: { userIds: ['a', 'b'] },
    gives: 'users',
  },
  uninviteEventTeamUser: { args: ['teamId', 'userId'], asks: 'POST /event-teams/teamId/uninvite/userId' },
  acceptEventTeamInvite: { args: ['inviteId'], asks: 'POST /event-team-invites/inviteId/accept' },
  declineEventTeamInvite: { args: ['inviteId'], asks: 'POST /event-team-invites/inviteId/decline' },
  promoteEventTeamMember: { args: ['teamId', 'userId'], asks: 'POST /event-teams/teamId/promote-owner/userId' },
  kickEventTeamMember: { args: ['teamId', 'userId'], asks: 'POST /event-teams/teamId/kick/userId' },
}
