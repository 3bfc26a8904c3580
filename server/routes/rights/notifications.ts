import { type Right, signedIn } from './right'

/** Everybody has their own. */
export const notifications: Right[] = [
  ['GET /user-notifications', signedIn],
  ['GET /user-notifications/actions', ['owner'], 'SECRET'],
  ['GET /user-notifications/pinned', signedIn],
  ['GET /user-notifications/unread/count', signedIn],
  ['POST /user-notifications/viewed', signedIn, { all: true }],
  ['DELETE /user-notifications/one', signedIn],
  ['GET /user-notifications-settings', signedIn],
  ['PATCH /user-notifications-settings', signedIn, {}],
  ['DELETE /user-notifications-settings/communities/club/reset', signedIn],
  ['GET /mute-notifications', signedIn],
  ['POST /mute-notifications/user/owner', signedIn],
  ['DELETE /mute-notifications/user/owner', signedIn],
]
