import { form, friends, type Right, signedIn } from './right'

const role = (user_id: string, name: string) => ({ roles: [{ user_id, role: name }] })
const owner = ['owner'] as const
const ofMembers = [
  '',
  '/info',
  '/members',
  '/roles',
  '/permissions',
  '/suggested-members',
  '/games',
  '/lobbies',
  '/dm-context',
  '/activity-feed',
  '/play-sessions',
]

/** The owner's group: `friend` is a plain member, `moderator` is banned from it, and `stranger` is invited. */
export const groups: Right[] = [
  ['GET /groups', friends, 'Group'],
  ['POST /groups', signedIn, form({ name: 'Ours', public: '0' })],
  ['POST /groups', [], form({ name: ' group ', public: '0' })],
  ['POST /groups/name-check', signedIn, { name: 'Ours' }],
  ['POST /groups/name-check', [], { name: '   ' }],
  ['GET /roles/groups', signedIn],
  ...ofMembers.map((part): Right => [`GET /groups/group${part}`, friends]),
  ['GET /dm-contexts/chat/mutual-communities', friends],
  ['GET /dm-contexts/chat/mutual-games', friends],

  ['POST /groups/group', owner, form({ name: 'Ours' })],
  ['POST /groups/group/leave', ['friend']],
  ['DELETE /groups/group', owner],
  ['POST /groups/group/roles', owner, role('friend', 'banned')],
  ['DELETE /groups/group/roles/moderator', owner],
  // Nobody is added without an invitation, not even back after a ban, and nobody takes the owner's place.
  ['POST /groups/group/roles', [], role('moderator', 'member')],
  ['POST /groups/group/roles', [], role('stranger', 'member')],
  ['POST /groups/group/roles', [], role('friend', 'owner')],
  ['DELETE /groups/group/roles/friend', owner],
  ['DELETE /groups/group/roles/owner', []],

  ['GET /group-invites-sent/group', friends],
  ['POST /group-invites/group', friends, { userIds: ['other-friend'] }],
  ['POST /group-invites/invite/accept', ['stranger']],
  ['POST /group-invites/invite/decline', ['stranger']],

  ['POST /groups/group/media', friends, form({ text: 'Hi' })],
  ['POST /groups/group/media/youtube', friends, form({ url: 'https://youtu.be/dQw4w9WgXcQ' })],
  ['POST /groups/group/media/twitch-clips', friends, form({ url: 'https://clips.twitch.tv/BraveSalmon' })],
  ['POST /groups/group/media/event-share', friends, form({ event_id: 'event' })],
  [
    'POST /groups/group/media/match-details',
    friends,
    form({ user_id: 'hermit', game_id: 'valorant-id', match_stats_id: 'match' }),
  ],
  ['GET /user-media/group-post', friends],
  ['GET /comments/user-media/group-post', friends],
  ['DELETE /user-media/group-post', friends],
]
