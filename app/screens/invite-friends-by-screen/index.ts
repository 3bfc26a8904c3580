export { InviteFriendsByScreen } from './invite-friends-by-screen'
