export const lobbyLeaderSettings = {
  addCustomName: 'Add custom name to your lobby',
  togglePrivate: 'Toggle to change lobby accessibility.\nLobby is currently: {{lobbyStatus}}',
  lobbySettingsHeader: 'Lobby Settings',
  makeLobbyPrivate: 'Make Lobby Private',
  makeLobbyOpen: 'Make Lobby Open',
  private: 'Private',
  open: 'Open',
  lobbyName: 'Lobby Name',
  lobbyNameErrorInappropriate: "Now now, let's not use that word",
  canRequestToJoin: 'Can Request to Join',
  membersCanInvite: 'Members Can Invite',
}
