import { StackActions } from '@react-navigation/native'
import { RootNavigation } from './root-navigation'

/** Navigates from anywhere; returns to the route if it is open. */
export const navigate = (name: string, params: object = {}) => {
  RootNavigation.navigate(name, params)
}

/** Same, but always pushes a new page. */
export const navigationPush = (name: string, params: object = {}) => {
  RootNavigation.dispatch(StackActions.push(name, params))
}
