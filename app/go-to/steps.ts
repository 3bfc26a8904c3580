import type { ParamsGiven, RouteName, RouteParams } from 'app/navigators/routes'
import { debounce } from 'app/utils/debounce'
import { navigate, navigationPush } from './navigate'
import { getActiveRoutes, type State } from './navigation-state'

/** A screen's navigation object or the container. Without one, the page opens over the current one. */
export type Navigation =
  | {
      push?: (name: string, params?: object) => void
      navigate?: (name: string, params?: object, options?: { pop?: boolean; merge?: boolean }) => void
      getState?: () => State | undefined
    }
  | null
  | undefined

export const push = <Route extends RouteName>(
  navigation: Navigation,
  route: Route,
  ...[params]: ParamsGiven<Route>
) => {
  if (navigation?.push) navigation.push(route, params)
  else navigationPush(route, ...([params] as ParamsGiven<Route>))
}

/** Returns to the route if it is open, else pushes it. */
export const show = <Route extends RouteName>(
  navigation: Navigation,
  route: Route,
  params: RouteParams[Route],
  merge = false,
) => {
  if (navigation?.navigate) navigation.navigate(route, params, { pop: true, merge })
  else navigate(route, ...([params] as ParamsGiven<Route>))
}

/** Debounces navigation, so that a double tap opens one page. Each returned function has its own timer. */
export const debounceNav = <Args extends unknown[]>(open: (...args: Args) => void) => debounce(open, { wait: 750 })

export const basicPushNav = <Route extends RouteName>(route: Route) =>
  debounceNav((navigation?: Navigation, ...params: ParamsGiven<Route>) => push(navigation, route, ...params))

type PageOf<Stack extends RouteName> = Extract<NonNullable<RouteParams[Stack]>, { screen: RouteName }>['screen']

/** Same for a page inside a nested navigator. */
export const basicPushNavIn = <Stack extends RouteName, Page extends PageOf<Stack>>(stack: Stack, screen: Page) =>
  debounceNav((navigation?: Navigation, ...[params]: ParamsGiven<Page>) =>
    push(navigation, stack, ...([{ screen, params }] as unknown as ParamsGiven<Stack>)),
  )

type Step = { [Route in RouteName]: { screen: Route; params: RouteParams[Route] } }[RouteName]

/** Pushes several pages; falsy steps are skipped. All callers share one debounce. */
export const pushScreenSequence = debounceNav((navigation: Navigation, steps: (Step | false)[]) => {
  for (const step of steps) if (step) push(navigation, step.screen, step.params)
})

/** The innermost active route in the navigator that `navigation` belongs to. */
export const getOpenRoute = (navigation: Navigation) => getActiveRoutes(navigation?.getState?.())?.at(-1)
