import type { NavigationAction, NavigationContainerRef, NavigationState, ParamListBase } from '@react-navigation/native'
import type { RefObject } from 'react'

export type ContainerRef = RefObject<NavigationContainerRef<ParamListBase> | null>

let container: ContainerRef | undefined

export const setRootNavigation = (ref: ContainerRef) => {
  container = ref
}

/** The navigation container for code outside of components. Does nothing until it is mounted. */
export const RootNavigation = {
  /** Returns to the route if it is open. */
  navigate: (name: string, params?: object) => container?.current?.navigate(name, params, { pop: true }),
  dispatch: (action: NavigationAction) => container?.current?.dispatch(action),
  goBack: () => container?.current?.goBack(),
  resetRoot: (state: NavigationState) => container?.current?.resetRoot(state),
  getRootState: (): Partial<NavigationState> | undefined => (container ? container.current?.getRootState() : {}),
}
