import { goToCommunityScreen, goToEventDetailsScreen } from 'app/go-to'
import type { UserActivity } from 'app/models/records/user-activity'

/** The action that opens the joined community or event; undefined for other activities. */
export function openerOf({ type, primary_id: id }: UserActivity): (() => void) | undefined {
  if (!id) return undefined
  if (type === 'joined_community') return () => goToCommunityScreen(null, { communityId: id })
  if (type === 'event_joined') return () => goToEventDetailsScreen(null, { eventId: id })
  return undefined
}
