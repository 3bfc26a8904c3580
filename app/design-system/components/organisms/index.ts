export { ObjectListScreen } from './object-list-screen'
