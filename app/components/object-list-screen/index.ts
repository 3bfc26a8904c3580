export { ObjectListScreen, type ObjectListScreenProps } from './object-list-screen'
export type { ObjectRecord } from './object-row'
