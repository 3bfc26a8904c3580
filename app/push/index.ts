export { NotificationHandler } from './notification-handler'
