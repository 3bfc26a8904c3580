export const friendActivity = {
  lobby: 'Lobby',
  inVoiceChat: 'in voice chat',
  requestToJoin: 'Request to Join',
  joinLobby: 'Join Lobby',
  userRequestedToLobbyTitle: '{{user}} has requested to join your lobby',
  userRequestedToLobbyDescription: 'Accepting this will add them to your current lobby.',
  userGroupInviteTitle: '{{username}} has invited you to join a Group: {{groupName}}',
  userGroupInviteDescription: 'Accepting this will add you to the group.',
}
