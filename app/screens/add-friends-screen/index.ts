export { AddFriendsScreen } from './add-friends-screen'
