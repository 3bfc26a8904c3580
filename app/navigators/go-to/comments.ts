import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import type { RouteParams } from '../routes'
import { isUserOnEventDetailsScreen } from './events'
import { getOpenRoute, type Navigation, pushScreenSequence } from './steps'

export const goToCommentScreen = (navigation: Navigation, params: RouteParams['commentsScreen']) => {
  const { objectType, objectId, scrollToCommentId } = params
  const open = getOpenRoute(navigation)
  const isOpen = open?.params?.objectType === objectType && open.params.objectId === objectId
  if (open?.name === 'commentsScreen' && isOpen) return showComment(open.key, scrollToCommentId)

  pushScreenSequence(navigation, [
    objectType === 'event' &&
      !isUserOnEventDetailsScreen(navigation, objectId) && {
        screen: 'eventDetailsScreen',
        params: { eventId: objectId },
      },
    { screen: 'commentsScreen', params },
  ])
}

const showComment = (screenKey = '', commentId?: string) => {
  const comments = RootStoreSingleton.rootStore?.navigationStore.getCommentsScreenFromKey(screenKey)
  comments?.setScrollToComment({ commentId, shouldHighlight: true, delay: 500 })
  void comments?.fetchComments()
}
