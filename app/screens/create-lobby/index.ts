export { CreateLobby } from './create-lobby'
export { InviteLobbyFriends } from './invite-lobby-friends'
