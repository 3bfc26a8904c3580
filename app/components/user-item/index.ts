export { UserItem } from './user-item'
