export { List } from './list'
export type { ListHandle, ListProps, ListRenderItem } from './list.types'
