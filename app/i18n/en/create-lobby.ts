export const createLobby = {
  chooseGame: '',
  selectLobbyType: '',
  inviteGroupMembers: '',
  inviteFriends: '',
  inviteDescription: '',
  inviteSent: '',
  noFriendsToShow: 'No friends to show :(\nTry changing your game selection.',
}
