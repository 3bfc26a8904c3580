export { UserRow, type UserRowProps } from './user-row'
