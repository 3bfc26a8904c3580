import type { UserActivity } from 'app/models/records/user-activity'
import { goToCommunityScreen, goToEventDetailsScreen } from 'app/navigators/go-to'

/** Opens what somebody has joined; undefined where an activity is about nothing with a page. */
export function openerOf({ type, primary_id: id }: UserActivity): (() => void) | undefined {
  if (!id) return undefined
  if (type === 'joined_community') return () => goToCommunityScreen(null, { communityId: id })
  if (type === 'event_joined') return () => goToEventDetailsScreen(null, { eventId: id })
  return undefined
}
