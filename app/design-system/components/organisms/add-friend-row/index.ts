export { AddFriendRow } from './add-friend-row'
