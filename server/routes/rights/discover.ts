import { members, type Right, signedIn, unbanned, unblocked } from './right'

const strangers = ['moderator', 'stranger', 'banned'] as const

/** What is found and recommended. The owner has blocked `blocked`, and their club has banned `banned`. */
export const discover: Right[] = [
  ['GET /search/user?q=owner', unblocked.filter((role) => role !== 'owner'), 'owner'],
  ['GET /search/community?q=club', unbanned, '"club"'],
  ['GET /search/event?q=event', unbanned, '"event"'],
  ['GET /search/event?q=event', ['owner'], '"draft"'],
  ['GET /search/user-media?q=secret', unblocked, '"post"'],
  ['GET /search/user-media?q=secret', ['owner', 'friend'], '"post-for-friends"'],
  ['GET /search/user-media?q=secret', members, '"closed-club-post"'],

  ['GET /discover-recommended/users', strangers, '"owner"'],
  ['POST /user-hidden-recommended-user/hide/owner', signedIn],
  ['GET /discover-recommended/communities', ['stranger'], '"club"'],
  ['GET /discover-recommended/posts', strangers, '"post"'],

  ['GET /user-search-history', ['owner'], 'SECRET'],
  ['POST /user-search-history/text', signedIn, { text: 'owls' }],
  ['POST /user-search-history/text', [], { text: '' }],
  ['POST /user-search-history/user', unblocked, { object_id: 'owner' }],
  ['POST /user-search-history/event', ['owner'], { object_id: 'draft' }],
  ['DELETE /user-search-history/past-search', ['owner']],
]
