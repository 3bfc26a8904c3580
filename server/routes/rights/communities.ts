import { members, type Right, signedIn, unbanned } from './right'

const roles = (user_id: string, role = 'moderator') => ({ roles: [{ user_id, role }] })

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
  ['POST /communities/mail-club/verify-email-code', [], { code: '123456' }],
  ['POST /communities/club/invites', members, { userIds: ['stranger'] }],
  ['POST /community-invites/invite/accept', ['stranger']],
  ['POST /community-invites/invite/decline', ['stranger']],

  ['GET /communities/club/roles', ['owner']],
  ['POST /communities/club/roles', ['owner'], roles('friend')],
  // Nobody gets a role in a community that they never joined, nor the owner's.
  ['POST /communities/club/roles', [], roles('stranger')],
  ['POST /communities/club/roles', [], roles('friend', 'owner')],
]
