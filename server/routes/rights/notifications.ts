import { type Right, signedIn } from './right'

const sections = { posts: { value: 'off' } }
const changes = { categories: { communities: { sections, subCategories: { club: { sections } } } } }

/** Everybody has their own. */
export const notifications: Right[] = [
  ['GET /user-notifications', signedIn],
  ['GET /user-notifications/actions', ['owner'], 'SECRET'],
  ['GET /user-notifications/pinned', signedIn],
  ['GET /user-notifications/unread/count', signedIn],
  ['POST /user-notifications/viewed', signedIn, { all: true, notification_ids: [], categories: [] }],
  ['DELETE /user-notifications/one', signedIn],
  ['GET /user-notifications-settings', signedIn],
  ['PATCH /user-notifications-settings', signedIn, changes],
  ['DELETE /user-notifications-settings/communities/club/reset', signedIn],
  ['GET /mute-notifications', signedIn],
  ['POST /mute-notifications/user/owner', signedIn],
  ['DELETE /mute-notifications/user/owner', signedIn],
]
