export { TabBar, type TabBarProps, type TabRoute } from './tab-bar'
