import { NavigationContext } from '@react-navigation/native'
import type { ObjectType } from 'app/api/records/object-types'
import { goToCommentScreen } from 'app/go-to'
import { createContext, use } from 'react'

/** Where a list shows its posts. The comments page gets it too, so that users have the same permissions there. */
export const PostsPlaceContext = createContext<{ communityId?: string; eventId?: string }>({})

export function useOpenComments() {
  const navigation = use(NavigationContext)
  const { communityId, eventId } = use(PostsPlaceContext)
  return (objectType: ObjectType, objectId: string) =>
    goToCommentScreen(navigation, { objectType, objectId, communityId, eventId })
}
