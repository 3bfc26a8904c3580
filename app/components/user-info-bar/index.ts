export { UserInfoBar } from './user-info-bar'
