import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import type { RouteParams } from 'app/navigators/routes'
import { isUserOnEventDetailsScreen } from './events'
import { getOpenRoute, type Navigation, pushScreenSequence } from './steps'

export const goToCommentScreen = (navigation: Navigation, params: RouteParams['commentsScreen']) => {
  const { objectType, objectId, scrollToCommentId } = params
  const open = getOpenRoute(navigation)
  const { objectType: openType, objectId: openId } = open?.params ?? {}
  if (open?.name === 'commentsScreen' && openType === objectType && openId === objectId)
    return showComment(open.key, scrollToCommentId)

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
