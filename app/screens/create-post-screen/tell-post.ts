import { CommonActions, type NavigationAction } from '@react-navigation/native'
import type { RouteParams } from 'app/navigators/routes'

interface Navigation {
  getState(): { routes: readonly { key: string; name: string }[] }
  dispatch(action: NavigationAction): void
}

/** Gives the post's page, below this one, what is chosen here at once: the phone's own way back keeps it, too. */
export function tellPost({ getState, dispatch }: Navigation, chosen: NonNullable<RouteParams['createPostScreen']>) {
  const post = getState().routes.findLast(({ name }) => name === 'createPostScreen')
  if (post) dispatch({ ...CommonActions.setParams(chosen), source: post.key })
}
