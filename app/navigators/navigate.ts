import { StackActions } from '@react-navigation/native'
import { RootNavigation } from './root-navigation'

/** Shows the route from anywhere in the app; one that is open already is used again. */
export const navigate = (name: string, params: object = {}) => {
  RootNavigation.navigate(name, params)
}

/** The same, always with a new page on top. */
export const navigationPush = (name: string, params: object = {}) => {
  RootNavigation.dispatch(StackActions.push(name, params))
}
