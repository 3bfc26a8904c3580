import {
  type NavigationAction,
  NavigationRouteContext,
  type NavigationState,
  type Router,
} from '@react-navigation/native'
import { useContext } from 'react'

/** Actions that an inner navigator couldn't handle, each with the page that holds that navigator. */
const passedOn = new WeakMap<NavigationAction, string>()

/**
 * The `UNSTABLE_router` of all navigators: a page's `goBack` closes that page. The library's closes whichever page is
 * on top, so that a second press, or a response after the user has navigated on or back, would close one page too many.
 */
export const useCloseOwnPage = () => {
  const holder = useContext(NavigationRouteContext)?.key
  return <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      const source = passedOn.get(action) ?? action.source
      if (!source || action.target || !['GO_BACK', 'POP'].includes(action.type))
        return original.getStateForAction(state, action, options)
      const isStack = state.type === 'stack'
      if (isStack && !state.routes.some(({ key }) => key === source)) return state // it is closed already
      const own = isStack ? { ...action, source, target: state.key } : action
      const next = original.getStateForAction(state, own, options)
      if (!next && holder) passedOn.set(action, holder)
      return next
    },
  })
}
