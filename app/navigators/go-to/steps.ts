import { debounce } from 'app/utils/debounce'
import { navigate, navigationPush } from '../navigate'
import { getActiveRoutes, type State } from '../navigation-state'
import type { RouteParams } from '../routes'

/** A screen's navigation object or the container. Without one, the page opens over the current one. */
export type Navigation =
  | {
      push?: (name: string, params?: object) => void
      navigate?: (name: string, params?: object, options?: { pop?: boolean; merge?: boolean }) => void
      getState?: () => State | undefined
    }
  | null
  | undefined

type Name = keyof RouteParams

/** A route's params; optional where the route's are. */
type Given<Route extends Name> = undefined extends RouteParams[Route]
  ? [params?: RouteParams[Route]]
  : [params: RouteParams[Route]]

export const push = <Route extends Name>(navigation: Navigation, route: Route, params: RouteParams[Route]) => {
  if (navigation?.push) navigation.push(route, params)
  else navigationPush(route, params)
}

/** Returns to the route if it is open, else pushes it. */
export const show = <Route extends Name>(
  navigation: Navigation,
  route: Route,
  params: RouteParams[Route],
  merge = false,
) => {
  if (navigation?.navigate) navigation.navigate(route, params, { pop: true, merge })
  else navigate(route, params)
}

/** Debounces navigation, so that a double tap opens one page. Each returned function has its own timer. */
export const debounceNav = <Args extends unknown[]>(open: (...args: Args) => void) => debounce(open, { wait: 750 })

export const basicPushNav = <Route extends Name>(route: Route) =>
  debounceNav((navigation?: Navigation, ...[params]: Given<Route>) =>
    push(navigation, route, params as RouteParams[Route]),
  )

type Step = { [Route in Name]: { screen: Route; params: RouteParams[Route] } }[Name]

/** Pushes several pages; falsy steps are skipped. All callers share one debounce. */
export const pushScreenSequence = debounceNav((navigation: Navigation, steps: (Step | false)[]) => {
  for (const step of steps) if (step) push(navigation, step.screen, step.params)
})

/** The innermost active route, from the navigation object's navigator inward. */
export const getOpenRoute = (navigation: Navigation) => getActiveRoutes(navigation?.getState?.())?.at(-1)
