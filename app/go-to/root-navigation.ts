import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
} from '@react-navigation/native'
import type { ParamsGiven, RouteName } from 'app/navigators/routes'
import type { RefObject } from 'react'

export type ContainerRef = RefObject<NavigationContainerRef<ReactNavigation.RootParamList> | null>

let container: ContainerRef | undefined

export const setRootNavigation = (ref: ContainerRef) => {
  container = ref
}

const early: NavigationAction[] = []

/** Queues actions until the navigator is ready: users may press something before, e.g. right after a reload. */
const dispatch = (action: NavigationAction) => {
  if (container?.current?.isReady()) container.current.dispatch(action)
  else early.push(action)
}

export const dispatchEarlyActions = () => {
  for (const action of early.splice(0)) dispatch(action)
}

/** The navigation container for code outside of components. */
export const RootNavigation = {
  /** Returns to the route if it is open. */
  navigate: <Name extends RouteName>(name: Name, ...[params]: ParamsGiven<Name>) =>
    dispatch(CommonActions.navigate(name, params, { pop: true })),
  dispatch,
  goBack: () => container?.current?.goBack(),
  resetRoot: (state: NavigationState) => container?.current?.resetRoot(state),
  getRootState: (): Partial<NavigationState> | undefined => (container ? container.current?.getRootState() : {}),
}
