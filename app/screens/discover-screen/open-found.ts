import { goToCommunityScreen, goToEventDetailsScreen, goToProfileScreen } from 'app/go-to'
import type { Navigation } from 'app/go-to/steps'

const pages = {
  user: (navigation: Navigation, userId: string) => goToProfileScreen(navigation, { userId }),
  event: (navigation: Navigation, eventId: string) => goToEventDetailsScreen(navigation, { eventId }),
  community: (navigation: Navigation, communityId: string) => goToCommunityScreen(navigation, { communityId }),
}
export type FoundType = keyof typeof pages

/** Whether an entry of this type has a page. Searched texts have none. */
export const isOpenable = (type: string | null): type is FoundType => Boolean(type && type in pages)

export const openFound = (navigation: Navigation, type: FoundType, id: string) => pages[type](navigation, id)
