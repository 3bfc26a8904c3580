export { AddFriendRow } from './add-friend-row'
export { ObjectListScreen } from './object-list-screen'
