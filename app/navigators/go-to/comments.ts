import type { RouteParams } from '../routes'
import { isUserOnEventDetailsScreen } from './events'
import { type Navigation, pushScreenSequence } from './steps'

export const goToCommentScreen = (navigation: Navigation, params: RouteParams['commentsScreen']) => {
  const { objectType, objectId } = params
  pushScreenSequence(navigation, [
    objectType === 'event' &&
      !isUserOnEventDetailsScreen(navigation, objectId) && {
        screen: 'eventDetailsScreen',
        params: { eventId: objectId },
      },
    { screen: 'commentsScreen', params },
  ])
}
