import { DrawerActions, type NavigationAction, StackActions } from '@react-navigation/native'
import { RootStoreSingleton } from 'app/models/root-store/root-store-singleton'
import type { HomeTabParams, RouteParams } from 'app/navigators/routes'
import { getActiveBottomTabSelected, getActiveRoutes, type State } from './navigation-state'
import { RootNavigation } from './root-navigation'
import { debounceNav, type Navigation, push, show } from './steps'

type Params<Route extends keyof RouteParams> = RouteParams[Route]

/** Pushes another home over everything, so that the page opens within the tabs; back closes that home. */
export const pushHome = <Tab extends keyof HomeTabParams>(
  navigation: Navigation,
  tab: Tab,
  inside: HomeTabParams[Tab],
) => {
  const home = { screen: 'Home Drawer', params: { screen: 'Home Tabs', params: { screen: tab, params: inside } } }
  push(navigation, 'homeStack', home as Params<'homeStack'>)
}

export const getSelectedTab = () => getActiveBottomTabSelected(RootNavigation.getRootState())

/** Profiles and communities open in the Discover tab if they were found there, otherwise in the Home tab. */
const getTabForOthers = () => (getSelectedTab() === 'Discover Tab' ? 'Discover Tab' : 'Home Tab')

export const goToProfileScreen = debounceNav((navigation: Navigation, params?: Params<'userProfileScreen'>) => {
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

/** Pops the innermost stack, from the caller outward, that has more than its first page. */
export const goToHomeScreen = (navigation?: { dispatch: (action: NavigationAction) => void } | null) =>
  navigation?.dispatch(StackActions.popToTop())

type InHome =
  { screen: 'Home Tabs'; params?: Params<'Home Tabs'> } | { screen: 'LFG Stack'; params: Params<'LFG Stack'> }

/** Returns to the most recent home, and there to the given page. */
const showInHome = (navigation: Navigation, page: InHome) => {
  show(navigation, 'homeStack', { screen: 'Home Drawer', params: { ...page, pop: true, initial: false } })
  RootNavigation.dispatch(DrawerActions.closeDrawer())
}

/** Closes everything over the tabs and returns to the last active one. */
export const goToTabs = (navigation?: Navigation) => showInHome(navigation, { screen: 'Home Tabs' })

export const goToHomeTab = (navigation: Navigation) =>
  showInHome(navigation, { screen: 'Home Tabs', params: { screen: 'Home Tab' } })

const firstPages = { 'Home Tab': 'homeScreen', 'Discover Tab': 'discoverScreen' } as const

const closeAboveFirst = (stack?: State) => {
  if (stack?.index) RootNavigation.dispatch({ ...StackActions.popToTop(), target: stack.key })
}

/** The state of a home's stack: its tabs, with any pages of a player search above them. */
const getStackOfHome = (index: number) =>
  getActiveRoutes({ ...RootNavigation.getRootState(), index })?.find(({ name }) => name === 'Home Drawer')?.state

/** Closes the homes pushed for profiles, communities and matches, and opens the tab's first page in the lowest one. */
export const returnToTab = (tab: keyof typeof firstPages) => {
  closeAboveFirst(RootNavigation.getRootState())
  closeAboveFirst(getStackOfHome(0))
  const params = { screen: tab, params: { screen: firstPages[tab], pop: true } } as Params<'Home Tabs'>
  showInHome(undefined, { screen: 'Home Tabs', params })
}

type LFGPage = 'LFG' | 'waitingForOthersScreen' | 'addInGameScreen'

/**
 * Opens a page of the player search, by default the first. From the waiting page, back leads to the first page; from
 * the others, it leaves the search.
 */
export const goToLFGScreen = (navigation?: Navigation, screen: LFGPage = 'LFG') =>
  showInHome(navigation, {
    screen: 'LFG Stack',
    params: { screen, initial: screen !== 'waitingForOthersScreen', pop: true },
  })

/** Closes the search pages of all homes once the group is found. Pages opened above them stay. */
export const closeSearchPages = () => {
  const homes = RootNavigation.getRootState()?.routes ?? []
  for (const index of homes.keys()) closeAboveFirst(getStackOfHome(index))
}

export const goToDiscoverScreen = debounceNav((navigation: Navigation, params?: Params<'discoverScreen'>) =>
  push(navigation, 'discoverStack', { screen: 'discoverScreen', params: { inTabNavigator: false, ...params } }),
)
