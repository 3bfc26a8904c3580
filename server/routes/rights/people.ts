import { friends, type Right, signedIn, unblocked } from './right'

const contacts = [{ phone_country_code: '1', phone_number: '2015550300' }]

/** Profiles, friends, and what keeps people apart. `hermit` shows their profile to friends only. */
export const people: Right[] = [
  ['GET /user-profile/owner', unblocked],
  ['POST /user-profile', signedIn, { about_text: 'Hi', store_url: 'shop.example' }],
  ['POST /user-profile', [], { about_text: 'Hi'.repeat(100) }],
  ['GET /user-badges', signedIn],
  ['GET /user-badges/hermit', friends, 'SECRET'],
  ['POST /user-badges/order', signedIn, { order: [] }],
  ['GET /users/hermit/activity-feed', friends, 'SECRET'],

  ['GET /friends', signedIn],
  ['GET /friends/with-games?game_ids=game', signedIn],
  ['GET /friends/hermit/mutual', friends, 'username'],
  ['DELETE /friends/owner', signedIn],
  ['GET /friend-requests', ['owner', 'stranger'], 'request'],
  ['POST /friend-requests', unblocked, { userIds: ['owner'] }],
  ['POST /friend-requests/request/accept', ['owner']],
  ['POST /friend-requests/request/decline', ['owner']],
  ['DELETE /friend-requests/request', ['stranger']],
  ['GET /user/hermit/follow', friends, 'stranger'],
  ['POST /user/owner/follow', unblocked],
  ['DELETE /user/owner/follow', signedIn],
  ['POST /upload-contacts', signedIn, { contacts }],
  ['GET /user-statuses?userIds=owner', unblocked, 'owner'],

  ['GET /user-block', ['owner'], 'blocked'],
  ['POST /user/friend/block', signedIn.filter((role) => role !== 'friend')],
  ['DELETE /user/blocked/block', signedIn],
  ['POST /user-endorsements/owner/good-teammate', unblocked.filter((role) => role !== 'owner')],
  ['POST /report-user/owner', signedIn, { category: 'cheating' }],
]
