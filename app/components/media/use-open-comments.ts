import { NavigationContext } from '@react-navigation/native'
import type { ObjectType } from 'app/api/records/object-types'
import { goToCommentScreen } from 'app/navigators/go-to'
import { createContext, use } from 'react'

/** Where a list shows its posts: what the user may do there, they may do on the page of the comments too. */
export const PostsPlaceContext = createContext<{ communityId?: string; eventId?: string }>({})

export function useOpenComments() {
  const navigation = use(NavigationContext)
  const { communityId, eventId } = use(PostsPlaceContext)
  return (objectType: ObjectType, objectId: string) =>
    goToCommentScreen(navigation, { objectType, objectId, communityId, eventId })
}
