export { type Tab, TabView, type TabViewProps } from './tab-view'
