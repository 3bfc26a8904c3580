import { StackActions } from '@react-navigation/native'
import type { ParamsGiven, RouteName } from 'app/navigators/routes'
import { RootNavigation } from './root-navigation'

/** Navigates from anywhere; returns to the route if it is open. */
export const navigate = <Name extends RouteName>(name: Name, ...params: ParamsGiven<Name>) => {
  RootNavigation.navigate(name, ...params)
}

/** Same, but always pushes a new page. */
export const navigationPush = <Name extends RouteName>(name: Name, ...[params]: ParamsGiven<Name>) => {
  RootNavigation.dispatch(StackActions.push(name, params ?? {}))
}
