import type { NavigationState, PartialState } from '@react-navigation/native'

export type State = Partial<NavigationState> | PartialState<NavigationState>

interface ActiveRoute {
  name: string
  key?: string
  params?: Readonly<Record<string, unknown>>
  state?: State
}

/** The active route of each navigator, outermost first; the last one is the visible page. */
export const getActiveRoutes = (state?: State): ActiveRoute[] | null => {
  const route = state?.routes?.[state.index ?? 0] as ActiveRoute | undefined
  return route ? [route, ...(getActiveRoutes(route.state) ?? [])] : null
}

export const getActiveRouteName = (state?: State) => getActiveRoutes(state)?.at(-1)?.name ?? null

/** "homeStack::Home Drawer::Home Tabs::Home Tab::homeScreen" */
export const getScreenPath = (state?: State) => (getActiveRoutes(state) ?? []).map(({ name }) => name).join('::')

/** How many back presses the app can handle: pages, previous tabs and an open drawer. */
export const countPagesToClose = (state?: State): number =>
  (getActiveRoutes(state) ?? []).reduce((count, route) => count + stepsIn(route.state), stepsIn(state))

const stepsIn = ({ type, index = 0, history }: State = {}) => (type === 'stack' ? index : (history?.length ?? 1) - 1)

/** Whether the visible page lies on another one in one of these stacks. */
export const coversPageIn = (stacks: readonly string[], state?: State) =>
  getActiveRoutes(state)?.some(({ name, state }) => state?.index && stacks.includes(name))

/** The active home tab. */
export const getActiveBottomTabSelected = (state?: State) => {
  const tabs = getActiveRoutes(state)?.find(({ name }) => name === 'Home Tabs')?.state
  return tabs?.routeNames?.[tabs.index ?? 0] ?? null
}

/** The active index of the nearest tab navigator, from the screen's own navigator inward. */
export const getNavigationSelectedTabIndex = (navigation: { getState: () => State | undefined }) => {
  const own = navigation.getState()
  const states = [own, ...(getActiveRoutes(own) ?? []).map(({ state }) => state)]
  return states.find((state) => state?.type === 'tab')?.index ?? 0
}
