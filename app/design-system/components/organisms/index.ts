export { AddFriendRow } from './add-friend-row'
export { GenericNotification, MarkAllAsRead, NotificationRow } from './alert-side-bar'
export { ObjectListScreen } from './object-list-screen'
