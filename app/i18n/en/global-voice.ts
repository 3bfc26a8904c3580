export const globalVoice = {
  voiceConnectGeneral: 'Voice Connect',
  voiceConnectGroup: 'Voice Connect: {{groupName}}',
  voiceConnectLobby: 'Voice Connect: {{lobbyName}}',
  othersChatting: 'Others Chatting: {{lobbyName}}',
  failedJoinVoiceAlertTitle: 'Failed to Join Voice',
  failedJoinVoiceAlertMessage: 'There has been an error connecting to voice. Please wait a moment before trying again.',
}
