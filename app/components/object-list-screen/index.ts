export { ObjectListScreen, type ObjectListScreenProps } from './object-list-screen'
export { styles as objectListStyles } from './object-list-screen.styles'
export type { ObjectListType, ObjectRecord } from './object-row'
