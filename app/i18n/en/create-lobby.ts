export const createLobby = {
  chooseGame: 'Choose game(s)',
  selectLobbyType: 'Select a lobby type',
  inviteGroupMembers: 'Invite Group member(s)',
  inviteFriends: 'Invite Friend(s)',
  inviteDescription: 'Here are your friends that play:',
  inviteSent: 'Invite Sent...',
  noFriendsToShow: 'No friends to show :(\nTry changing your game selection.',
}
