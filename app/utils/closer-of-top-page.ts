import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native'

/**
 * For a page that saves before it closes. Returns a function that closes the page that is on top now, and no other:
 * its user may have left it by then, or a link may have opened another one above it.
 */
export function closerOfTopPage(navigation: Pick<NavigationProp<ParamListBase>, 'getState' | 'dispatch'>) {
  const { key: target, routes } = navigation.getState()
  const source = routes.at(-1)?.key
  return () => {
    const isOpen = navigation.getState().routes.some(({ key }) => key === source)
    if (isOpen) navigation.dispatch({ ...StackActions.pop(), source, target })
  }
}
