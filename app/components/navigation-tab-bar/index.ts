export {
  NavigationTabBar,
  type NavigationTabBarProps,
  type TabEvents,
  type TabOptions,
} from './navigation-tab-bar'
