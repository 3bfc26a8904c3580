import { type Right, signedIn } from './right'

const objects = [
  'event/event',
  'event/event/media/post',
  'user/owner',
  'user/owner/media/post',
  'user/owner/activity/activity',
  'community/club',
  'community/club/media/post',
  'match-details/game/owner/match',
]

/** A link shows nothing by itself. */
export const links = objects.map((object): Right => [`GET /dynamic-links/${object}`, signedIn])
