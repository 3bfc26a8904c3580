import { CommonActions, type NavigationAction } from '@react-navigation/native'
import type { RouteParams } from 'app/navigators/routes'

interface Navigation {
  getState(): { routes: readonly { key: string; name: string }[] }
  dispatch(action: NavigationAction): void
}

/** Passes each choice to the post's page below at once, so that the system's back button or gesture keeps it, too. */
export function tellPost({ getState, dispatch }: Navigation, chosen: NonNullable<RouteParams['createPostScreen']>) {
  const post = getState().routes.findLast(({ name }) => name === 'createPostScreen')
  if (post) dispatch({ ...CommonActions.setParams(chosen), source: post.key })
}
