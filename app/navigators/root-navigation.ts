import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
} from '@react-navigation/native'
import type { RefObject } from 'react'
import type { ParamsGiven, RouteName } from './routes'

export type ContainerRef = RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>

let container: ContainerRef | undefined

export const setRootNavigation = (ref: ContainerRef) => {
  container = ref
}

/** The navigation container for code outside of components. Does nothing until it is mounted. */
export const RootNavigation = {
  /** Returns to the route if it is open. */
  navigate: <Name extends RouteName>(name: Name, ...[params]: ParamsGiven<Name>) =>
    container?.current?.dispatch(CommonActions.navigate(name, params, { pop: true })),
  dispatch: (action: NavigationAction) => container?.current?.dispatch(action),
  goBack: () => container?.current?.goBack(),
  resetRoot: (state: NavigationState) => container?.current?.resetRoot(state),
  getRootState: (): Partial<NavigationState> | undefined => (container ? container.current?.getRootState() : {}),
}
