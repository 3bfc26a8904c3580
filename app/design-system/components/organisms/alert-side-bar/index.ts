export { NotificationRow } from './components/notification-row/notification-row'
export { GenericNotification } from './generic-notification'
export { MarkAllAsRead } from './mark-all-as-read'
