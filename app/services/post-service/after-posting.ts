import { CommonActions, type NavigationAction } from '@react-navigation/native'
import { goToCommunityScreen, goToProfileScreen, waitForNavAnim } from 'app/go-to'
import { getActiveRoutes } from 'app/go-to/navigation-state'
import { RootNavigation } from 'app/go-to/root-navigation'
import type { RouteParams } from 'app/navigators/routes'

type EntryPoint = NonNullable<NonNullable<RouteParams['createPostScreen']>['entryPoint']>

interface Navigation {
  getState(): { routes: readonly { key: string }[] } | undefined
  dispatch(action: NavigationAction): void
  goBack(): void
  isFocused(): boolean
}

interface PostSuccess {
  isEditing: boolean
  /** The navigation of the screen where the post was written. */
  navigation: Navigation
  routeKey: string
  entryPoint: EntryPoint
  /** The community whose page opened the screen. */
  openedIn?: string | null
  /** The community that posted. */
  postedBy?: string | null
}

/** Closes the screen. If the user was still on it, then opens the page that lists the new post. */
export function postSuccessNavigationFunc({ navigation, routeKey, isEditing, ...place }: PostSuccess) {
  const isOnTop = closeScreen(navigation, routeKey)
  const open = isEditing ? null : getFollowUp(place)
  if (!isOnTop || !open) return
  const shown = getOpenKey()
  waitForNavAnim(() => getOpenKey() === shown && open())
}

const getOpenKey = () => getActiveRoutes(RootNavigation.getRootState())?.at(-1)?.key

/** Removes the screen even from beneath another page, so that the post can't be sent again. */
function closeScreen(navigation: PostSuccess['navigation'], routeKey: string) {
  const state = navigation.getState()
  const routes = state?.routes.filter(({ key }) => key !== routeKey) ?? []
  if (!state || routes.length === state.routes.length) return false
  const isOnTop = navigation.isFocused()
  if (isOnTop) navigation.goBack()
  else navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 } as never))
  return isOnTop
}

function getFollowUp({ entryPoint, openedIn, postedBy }: Pick<PostSuccess, 'entryPoint' | 'openedIn' | 'postedBy'>) {
  if (entryPoint === 'group') return null
  if (!postedBy) return entryPoint === 'profile' ? null : () => goToProfileScreen(null)
  if (entryPoint === 'community' && postedBy === openedIn) return null
  return () => goToCommunityScreen(null, { communityId: postedBy })
}
