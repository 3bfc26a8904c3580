export const waitForOthers = {
  title: 'Waiting for others',
  description: 'Waiting for the members of your lobby to accept and set their preferences.',
  viewCurrentLobby: 'View Current Lobby',
  cancelLfg: 'Cancel LFG',
  sureCancel: 'Are you sure you want to cancel? This will cancel LFG for your whole lobby.',
  inviteSent: 'Invite Sent',
  selectingAgents: 'Selecting Agents',
}
