import { debounce } from 'app/utils/debounce'
import { navigate, navigationPush } from '../navigate'
import { getActiveRoutes, type State } from '../navigation-state'
import type { RouteParams } from '../routes'

/** A screen's navigation object or the container. Without one, the page opens over what is on screen. */
export type Navigation =
  | {
      push?: (name: string, params?: object) => void
      navigate?: (name: string, params?: object, options?: { pop?: boolean; merge?: boolean }) => void
      getState?: () => State | undefined
    }
  | null
  | undefined

type Name = keyof RouteParams

/** The params of a route; they may be left out where the route has none or does without. */
type Given<Route extends Name> = undefined extends RouteParams[Route]
  ? [params?: RouteParams[Route]]
  : [params: RouteParams[Route]]

export const push = <Route extends Name>(navigation: Navigation, route: Route, params: RouteParams[Route]) => {
  if (navigation?.push) navigation.push(route, params)
  else navigationPush(route, params)
}

/** Shows the route where it is open already, else as a new page. */
export const show = <Route extends Name>(
  navigation: Navigation,
  route: Route,
  params: RouteParams[Route],
  merge = false,
) => {
  if (navigation?.navigate) navigation.navigate(route, params, { pop: true, merge })
  else navigate(route, params)
}

/** Keeps a double tap from opening a page twice. Each function it makes has a wait of its own. */
export const debounceNav = <Args extends unknown[]>(open: (...args: Args) => void) => debounce(open, { wait: 750 })

export const basicPushNav = <Route extends Name>(route: Route) =>
  debounceNav((navigation?: Navigation, ...[params]: Given<Route>) =>
    push(navigation, route, params as RouteParams[Route]),
  )

type Step = { [Route in Name]: { screen: Route; params: RouteParams[Route] } }[Name]

/** Opens several pages over each other, leaving out the steps that are false. All its callers share one wait. */
export const pushScreenSequence = debounceNav((navigation: Navigation, steps: (Step | false)[]) => {
  for (const step of steps) if (step) push(navigation, step.screen, step.params)
})

/** The innermost page that is open from the navigation object's own navigator inward. */
export const getOpenRoute = (navigation: Navigation) => getActiveRoutes(navigation?.getState?.())?.at(-1)
