import { DrawerActions, type NavigationAction, StackActions } from '@react-navigation/native'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import { getActiveBottomTabSelected } from '../navigation-state'
import { RootNavigation } from '../root-navigation'
import type { HomeTabParams, RouteParams } from '../routes'
import { debounceNav, type Navigation, push, show } from './steps'

type Params<Route extends keyof RouteParams> = RouteParams[Route]

/** Opens a further home over everything, so that the page stands between the tabs; going back closes that home. */
export const pushHome = <Tab extends keyof HomeTabParams>(
  navigation: Navigation,
  tab: Tab,
  inside: HomeTabParams[Tab],
) => {
  const home = { screen: 'Home Drawer', params: { screen: 'Home Tabs', params: { screen: tab, params: inside } } }
  push(navigation, 'homeStack', home as Params<'homeStack'>)
}

export const getSelectedTab = () => getActiveBottomTabSelected(RootNavigation.getRootState())

/** People and communities open beside what they were found in. */
const getTabForOthers = () => (getSelectedTab() === 'Discover Tab' ? 'Discover Tab' : 'Home Tab')

export const goToProfileScreen = debounceNav((navigation: Navigation, params?: { userId?: string }) => {
  const userId = params?.userId
  if (!userId || userId === RootStoreSingleton.rootStore?.userStore.id) pushHome(navigation, 'Profile Tab', undefined)
  else
    pushHome(navigation, getTabForOthers(), {
      screen: 'userProfileNavigator',
      params: { screen: 'userProfileScreen', params },
    })
})

export const goToCommunityScreen = debounceNav((navigation: Navigation, params: Params<'communityScreen'>) =>
  pushHome(navigation, getTabForOthers(), { screen: 'communityNav', params: { screen: 'communityScreen', params } }),
)

export const goToGroupScreen = debounceNav((navigation: Navigation, params: Params<'groupScreen'>) =>
  pushHome(navigation, 'Home Tab', { screen: 'groupScreen', params }),
)

/** From the caller outward, the first stack that shows more than its first page returns to it. */
export const goToHomeScreen = (navigation?: { dispatch: (action: NavigationAction) => void } | null) =>
  navigation?.dispatch(StackActions.popToTop())

type InHome = { screen: 'Home Tabs'; params?: Params<'Home Tabs'> } | { screen: 'LFG Stack' }

/** Returns to the home that was open last, and there to the page given. */
const showInHome = (navigation: Navigation, page: InHome) => {
  show(navigation, 'homeStack', { screen: 'Home Drawer', params: { ...page, pop: true } })
  RootNavigation.dispatch(DrawerActions.closeDrawer())
}

/** Back to the tabs from whatever covers them, to the tab that was open. */
export const goToLFGScreen = (navigation: Navigation) => {
  if (navigation) showInHome(navigation, { screen: 'Home Tabs' })
}

export const goToHomeTab = (navigation: Navigation) =>
  showInHome(navigation, { screen: 'Home Tabs', params: { screen: 'Home Tab' } })

/** The pages on which the members of a search choose their roles. */
export const goToLFGStack = (navigation?: Navigation) => showInHome(navigation, { screen: 'LFG Stack' })

export const goToDiscoverScreen = debounceNav((navigation: Navigation, params?: Params<'discoverScreen'>) =>
  push(navigation, 'discoverStack', { screen: 'discoverScreen', params: { inTabNavigator: false, ...params } }),
)
