export { List } from './list'
export type { ListHandle, ListProps, ListRenderItem } from './list.types'
export { ScrollsList } from './scrolls-list'
export { closeGaps, useScrollOfTab, useSharedScroll } from './shared-scroll'
