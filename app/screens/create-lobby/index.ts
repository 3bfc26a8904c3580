export { CreateLobby } from './create-lobby'
export { InviteLobbyFriends } from './invite-lobby-friends'
export { useLobbyEntry } from './use-lobby-entry'
