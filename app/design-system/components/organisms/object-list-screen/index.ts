export { type ObjectListItem, ObjectListScreen, type ObjectListScreenProps } from './object-list-screen'
export { statusBarColor } from './object-list-screen.styles'
