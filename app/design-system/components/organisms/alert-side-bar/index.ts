export { GenericNotification } from './generic-notification'
export { MarkAllAsRead } from './mark-all-as-read'
export { NotificationRow } from './notification-row'
