import type { NavigationState, PartialState } from '@react-navigation/native'

export type State = Partial<NavigationState> | PartialState<NavigationState>

interface ActiveRoute {
  name: string
  key?: string
  params?: Readonly<Record<string, unknown>>
  state?: State
}

/** The open route of each navigator, from the given state inward; the last one is the page on screen. */
export const getActiveRoutes = (state?: State): ActiveRoute[] | null => {
  const route = state?.routes?.[state.index ?? 0] as ActiveRoute | undefined
  return route ? [route, ...(getActiveRoutes(route.state) ?? [])] : null
}

export const getActiveRouteName = (state?: State) => getActiveRoutes(state)?.at(-1)?.name ?? null

/** "homeStack::Home Drawer::Home Tabs::Home Tab::homeScreen" */
export const getScreenPath = (state?: State) => (getActiveRoutes(state) ?? []).map(({ name }) => name).join('::')

/** How often one could go back from here: through pages, earlier tabs and an open drawer. */
export const countPagesToClose = (state?: State): number =>
  (getActiveRoutes(state) ?? []).reduce((count, route) => count + stepsIn(route.state), stepsIn(state))

const stepsIn = ({ type, index = 0, history }: State = {}) => (type === 'stack' ? index : (history?.length ?? 1) - 1)

/** The home tab that is selected on the way to the page on screen. */
export const getActiveBottomTabSelected = (state?: State) => {
  const tabs = getActiveRoutes(state)?.find(({ name }) => name === 'Home Tabs')?.state
  return tabs?.routeNames?.[tabs.index ?? 0] ?? null
}

/** Which tab is open in the nearest tab navigator from the screen's own navigator inward. */
export const getNavigationSelectedTabIndex = (navigation: { getState: () => State | undefined }) => {
  const own = navigation.getState()
  const states = [own, ...(getActiveRoutes(own) ?? []).map(({ state }) => state)]
  return states.find((state) => state?.type === 'tab')?.index ?? 0
}
