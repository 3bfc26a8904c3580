import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native'

type Page = (NavigationState | PartialState<NavigationState>)['routes'][number]
type StackRouter<Action extends NavigationAction> = Router<StackNavigationState<ParamListBase>, Action>

const holds = ({ key, state }: Page, page: string): boolean =>
  key === page || Boolean(state?.routes.some((route) => holds(route, page)))

/**
 * Makes `goBack` of a page close that page. The library's closes whichever is on top, so that a second press, or an
 * answer that comes after the user has gone on or back, would close a page too many.
 */
export const closeOwnPage = <Action extends NavigationAction>(
  original: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const { type, source, target } = action
    if (!source || target || !['GO_BACK', 'POP'].includes(type))
      return original.getStateForAction(state, action, options)
    const page = state.routes.find((route) => holds(route, source))
    // A page of this stack is closed already. One of a stack within it may not be listed here.
    if (!page && state.routeNames.some((name) => source.startsWith(`${name}-`))) return state
    if (!page) return original.getStateForAction(state, action, options)
    return original.getStateForAction(state, { ...action, source: page.key, target: state.key }, options)
  },
})
