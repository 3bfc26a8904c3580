import { friends, type Right, signedIn, unbanned } from './right'

const side = 'events_requirements_public_team_option_id'
const host = ['owner'] as const

/** Events of the club, which has banned `banned`, and their teams: `friend` is in the owner's. */
export const events: Right[] = [
  ['GET /events-browse', unbanned, '"event"'],
  ['GET /user-events', signedIn],
  ['GET /events/event', unbanned],
  ['GET /events/draft', host],
  ['GET /events/event/media', unbanned],
  ['GET /events/event/results', unbanned],
  ['GET /events/event/rewards', unbanned],
  ['GET /events/event/requirements', unbanned],
  ['POST /events/event/save', unbanned],
  ['POST /events/event/unsave', unbanned],
  ['POST /events/event/invites', unbanned, { userIds: ['owner'] }],
  ['POST /events/open-event/join', unbanned],
  ['POST /events/open-event/leave', unbanned],
  ['GET /users/hermit/current-events', friends, 'open-event'],
  ['GET /users/hermit/upcoming-events', friends, 'open-event'],
  ['GET /users/hermit/ongoing-events', signedIn],
  ['GET /users/hermit/past-events', signedIn],
  ['GET /communities/club/events', unbanned],
  ['GET /communities/closed-club/events', ['owner', 'friend', 'moderator', 'blocked']],
  ['GET /communities/club/unpublished-events', host, 'draft'],
  ['GET /communities/club/upcoming-events', unbanned],
  ['GET /communities/club/ongoing-events', unbanned],
  ['GET /communities/club/past-events', unbanned],

  ['GET /events/open-event/requirements/club/represent-community-options', unbanned],
  [
    'POST /events/open-event/requirements/club/represent-community-choice',
    ['owner', 'friend', 'moderator', 'blocked'],
    { community_id: 'club' },
  ],
  ['GET /events/open-event/requirements/side/public-team-options', unbanned],
  ['POST /events/open-event/requirements/side/public-team-choice', unbanned, { [side]: 'red' }],

  ['GET /event-rewards/new-popup-rewards', host, 'long-run-crown'],
  ['POST /event-rewards/long-run-crown/claim', host],
  ['PATCH /event-rewards/long-run-crown/user-statuses', host, { has_viewed: true }],

  ['GET /events/event/current-team', friends],
  ['GET /events/event/pending-event-team-invites', ['stranger'], 'invite'],
  ['GET /events/event/friends-to-invite-team', unbanned],
  ['POST /events/event/teams-check-name', unbanned, { name: 'Ours' }],
  ['POST /events/event/teams', ['moderator', 'stranger', 'blocked'], { name: 'Ours' }],
  ['GET /event-teams/team', ['owner', 'friend', 'stranger']],
  ['GET /event-teams/team/dm-context', friends],
  ['PATCH /event-teams/team/name', host, { name: 'Ours' }],
  ['POST /event-teams/team/leave', ['friend']],
  ['DELETE /event-teams/team', host],
  ['POST /event-teams/team/invites', ['owner'], { userIds: ['other-friend'] }],
  ['POST /event-teams/team/invites', [], { userIds: ['blocked'] }],
  ['POST /event-teams/team/uninvite/stranger', friends],
  ['POST /event-teams/team/promote-owner/friend', host],
  ['POST /event-teams/team/kick/friend', host],
  ['POST /event-team-invites/invite/accept', ['stranger']],
  ['POST /event-team-invites/invite/decline', ['stranger']],
]
