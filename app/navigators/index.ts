export * from './navigation-state'
export { RootNavigation, setRootNavigation } from './root-navigation'
export { RootNavigator } from './root-navigator'
