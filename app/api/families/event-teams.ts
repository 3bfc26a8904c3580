import type { EventTeamFriendRecord, EventTeamInviteRecord, EventTeamRecord } from 'app/api/records/event-teams'
import type { Http } from '../http'
import { path } from '../path'

const readTeam = (team: EventTeamRecord) => ({ team })

export const eventTeams = ({ get, post, patch, remove }: Http) => ({
  /** "not-found" when the user is on no team of the event. */
  fetchEventCurrentTeam: (eventId: string) => get(path`/events/${eventId}/current-team`, readTeam),
  fetchEventTeam: (teamId: string) => get(path`/event-teams/${teamId}`, readTeam),

  /** "conflict" for a taken name, "bad-request" for an invalid one. */
  checkEventTeamName: (eventId: string, name: string) => post(path`/events/${eventId}/teams-check-name`, { name }),
  createEventTeam: (eventId: string, name: string) => post(path`/events/${eventId}/teams`, { name }, readTeam),
  updateEventTeamName: (teamId: string, name: string) => patch(path`/event-teams/${teamId}/name`, { name }, readTeam),
  leaveEventTeam: (teamId: string) => post(path`/event-teams/${teamId}/leave`),
  deleteEventTeam: (teamId: string) => remove(path`/event-teams/${teamId}`),

  fetchEventTeamFriendsToInvite: (eventId: string, teamId?: string | null) =>
    get(
      path`/events/${eventId}/friends-to-invite-team` + (teamId ? path`?event_team_id=${teamId}` : ''),
      (users: EventTeamFriendRecord[]) => ({ users }),
    ),
  fetchEventTeamPendingInvites: (eventId: string) =>
    get(path`/events/${eventId}/pending-event-team-invites`, (invites: EventTeamInviteRecord[]) => ({ invites })),
  inviteEventTeamUsers: (teamId: string, userIds: string[]) =>
    post(path`/event-teams/${teamId}/invites`, { userIds }, (users: unknown) => ({ users })),
  uninviteEventTeamUser: (teamId: string, userId: string) => post(path`/event-teams/${teamId}/uninvite/${userId}`),
  acceptEventTeamInvite: (inviteId: string) => post(path`/event-team-invites/${inviteId}/accept`),
  declineEventTeamInvite: (inviteId: string) => post(path`/event-team-invites/${inviteId}/decline`),

  promoteEventTeamMember: (teamId: string, userId: string) =>
    post(path`/event-teams/${teamId}/promote-owner/${userId}`),
  kickEventTeamMember: (teamId: string, userId: string) => post(path`/event-teams/${teamId}/kick/${userId}`),
})
