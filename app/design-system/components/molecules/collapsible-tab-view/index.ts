export { CollapsibleTabBar } from './collapsible-tab-bar'
export {
  TAB_BAR_HORIZONTAL_MARGIN,
  TAB_BAR_PADDING,
  TAB_BAR_VERTICAL_MARGIN,
  TAB_ITEM_BORDER_RADIUS,
} from './collapsible-tab-bar.styles'
export { CollapsibleTabView, type CollapsibleTabViewHandle } from './collapsible-tab-view'
export { CollapsibleTabViewContext } from './collapsible-tab-view-context'
export { TabScrollView } from './tab-scroll-view'
