import { form, members, type Right, signedIn, unbanned } from './right'

const staff = ['owner', 'moderator'] as const

const roles = (user_id: string, role = 'moderator') => ({ roles: [{ user_id, role }] })

const placement = (user_id: string) => ({
  spotlightUsers: [{ user_id, spotlight_group: 'Founders', order_index: 1, title: 'Guest' }],
})

/** The closed club has a code. */
export const communities: Right[] = [
  ['GET /communities?community_ids=club', signedIn],
  ['GET /users/hermit/communities', ['owner', 'friend'], 'club'],
  ['GET /communities/club', signedIn],
  ['GET /communities/club/permissions', signedIn],
  ['GET /communities/club/age-verification-status', signedIn],
  ['GET /communities/club/rules', signedIn],
  ['GET /communities/club/users', unbanned],
  ['GET /communities/closed-club/users', members],
  ['GET /communities/closed-club/action-buttons', members, 'owner'],
  ['GET /communities/club/achievements', signedIn],
  ['GET /communities/closed-club/spotlight-users', members, 'SECRET'],
  ['POST /report-community/club', signedIn, { category: 'cheating' }],

  ['POST /communities/club/join', unbanned, {}],
  ['POST /communities/closed-club/join', members, {}],
  ['POST /communities/closed-club/join', unbanned, { code: 'ABCDEF' }],
  ['POST /communities/club/leave', signedIn.filter((role) => role !== 'owner')],
  ['POST /communities/closed-club/code', signedIn, { code: 'ABCDEF' }],
  ['POST /communities/closed-club/code', [], { code: '000000' }],
  ['POST /communities/mail-club/verify-email', signedIn, { email: 'me@club.example' }],
  ['POST /communities/mail-club/verify-email', [], { email: '"x" <me@elsewhere.example>, "y"@club.example' }],
  ['POST /communities/mail-club/verify-email-code', [], { code: '123456' }],
  ['POST /communities/club/invites', members, { userIds: ['stranger'] }],
  ['POST /community-invites/invite/accept', ['stranger']],
  ['POST /community-invites/invite/decline', ['stranger']],

  ['GET /roles/communities', signedIn],
  ['GET /communities/club/roles', staff],
  ['POST /communities/club/roles', ['owner'], roles('friend')],
  // Strangers can't be added, and the owner's role is neither given nor taken.
  ['POST /communities/club/roles', [], roles('stranger')],
  ['POST /communities/club/roles', [], roles('friend', 'owner')],
  ['POST /communities/club/roles', [], roles('owner', 'member')],

  ['POST /communities/club', ['owner'], form({ name: 'Ours' })],
  ['POST /communities/club/deactivate', ['owner']],
  ['POST /communities/club/reactivate', ['owner']],
  ['POST /communities/club/transfer-ownership/owner', ['owner']],
  // Only an admin can become the owner.
  ['POST /communities/club/transfer-ownership/friend', []],

  ['GET /community-recommended-rules', signedIn],
  ['GET /communities/club/rules?includeUnpublished=1', ['owner'], 'DRAFT'],
  ['POST /communities/club/rules', ['owner'], form({ title: 'Be kind' })],
  ['PATCH /communities/club/rules/draft', ['owner'], form({ published: '1' })],
  ['DELETE /communities/club/rules/draft', ['owner']],
  ['POST /communities/club/rules/order', ['owner'], { ruleOrder: ['draft'] }],

  ['GET /communities/club/settings/action-buttons', ['owner']],
  ['PATCH /communities/club/settings/action-buttons', ['owner'], { settings: { store: false } }],
  ['GET /communities/club/twitch-channels', ['owner']],
  ['GET /communities/club/users/twitch-channels', ['owner']],
  ['POST /communities/club/twitch-channels', ['owner'], { channel_name: 'somebody' }],
  ['DELETE /communities/club/twitch-channels/channel-owner', ['owner']],
  ['POST /communities/club/featured-events/event', ['owner']],
  ['DELETE /communities/club/featured-events/event', ['owner']],

  ['GET /communities/club/settings/spotlight-groups', ['owner']],
  [
    'PATCH /communities/club/settings/spotlight-groups',
    ['owner'],
    { settings: { spotlightGroups: {}, allMembersVisible: true } },
  ],
  ['GET /communities/club/spotlight-users/manage', ['owner']],
  ['POST /communities/club/spotlight-users', ['owner'], placement('friend')],
  // Nobody is featured where they aren't a member.
  ['POST /communities/club/spotlight-users', [], placement('stranger')],
  ['DELETE /communities/club/spotlight-users/Founders:owner', ['owner']],

  ['GET /communities/club/review-actions', staff],
  ['GET /communities/club/review-actions/counts', staff],
  ['POST /communities/club/user-reports/report/dismiss', staff],
  ['POST /communities/club/user-reports/report/take-action', staff, { penalty_type: 'ban' }],
  // Moderators can't settle reports about themselves.
  ['POST /communities/club/user-reports/report-on-moderator/dismiss', ['owner']],
  ['POST /communities/club/user-reports/report-on-moderator/take-action', ['owner'], { penalty_type: 'notify-user' }],
  ['POST /communities/club/tagged-media/tagged-post/approve', staff],
  ['POST /communities/club/tagged-media/tagged-post/reject', staff, {}],
  ['POST /communities/club/tagged-media/tagged-post/reject', [], { penalty_type: 'kick' }],

  ['GET /communities/club/users/friend/overview', staff],
  ['GET /communities/club/activity-logs', staff],
  ['GET /communities/club/activity-logs/friend/violations', staff],
  ['POST /communities/club/users/friend/timeouts', staff],
  ['DELETE /communities/club/users/friend/timeouts', staff],
  ['POST /communities/club/users/friend/ban', staff],
  // Users who were never in the community can't be punished.
  ['POST /communities/club/users/stranger/ban', []],
  ['POST /communities/club/users/banned/unban', staff],
  ['DELETE /communities/club/roles/friend', staff],
  ['DELETE /communities/club/roles/moderator', ['owner']],
  ['POST /communities/club/users/owner/ban', []],
]
