export const lobby = {
  createLobby: {
    chooseGame: 'Choose game(s)',
    selectLobbyType: 'Select a lobby type',
    inviteGroupMembers: 'Invite Group member(s)',
    inviteFriends: 'Invite Friend(s)',
    inviteDescription: 'Here are your friends that play:',
    inviteSent: 'Invite Sent...',
    noFriendsToShow: 'No friends to show :(\nTry changing your game selection.',
  },

  lobbyDetails: {
    leaveVoiceBtn: 'Leave Voice',
    joinVoiceChat: 'Join with Voice',
    inVoiceChat: 'in voice chat',
    viewProfile: 'View Profile',
    cancelInvite: 'Cancel Invite',
    addInGame: 'Add In-Game',
    lfg: 'LFG',
    muted: 'Muted',
    deafened: 'Deafened',
    mutedAndDeafened: 'Muted and Deafened',
    leaderHasMuted: 'Leader has muted you. Only they can undo this in the lobby.',
    leaderHasDeafened: 'Leader has deafened you. Only they can undo this in the lobby.',
    leaderHasMutedAndDeafened: 'Leader has muted and deafened you. Only they can undo this in the lobby.',
    disconnect: 'Disconnect',
    mute: 'Mute',
    unmute: 'Unmute',
    deafen: 'Deafen',
    undeafen: 'Undeafen',
    foregroundNotificationTitle: 'Voice Connected - Tap to return to call',
    messageLobby: 'Message Lobby',
    usersAndOthers: '{{users}} & {{count}} Others',
  },

  lobbyLeaderSettings: {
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
  },

  endorseUser: {
    endorseUserTitle: 'Why are you commending this person?',
    'good-teammate': 'Good Teammate',
    'game-leader': 'In Game Leader',
    'positive-person': 'Positive Person',
    'good-teacher': 'Good Teacher',
    commendReceivedTitle: 'Commend Received',
    commendReceivedDescription:
      'It’s important to recognize the positive\nactions of those around us. Thank you for\ntaking the time to pause and\ncommend someone today.',
    commendReceivedFooter: 'Not all heroes wear capes',
  },

  addInGame: {
    title: 'Add In-Game',
    valorantDescription: 'Please add each person on Valorant\nusing their Riot ID shown below.',
    lolDescription: 'Please add each person on LoL\nusing their Summoner Name shown below.',
    description: 'Please add each person in game client\nusing their Gamer Tag shown below.',
    returnToLobby: 'Return to Lobby',
  },

  globalVoice: {
    voiceConnectGeneral: 'Voice Connect',
    voiceConnectGroup: 'Voice Connect: {{groupName}}',
    voiceConnectLobby: 'Voice Connect: {{lobbyName}}',
    othersChatting: 'Others Chatting: {{lobbyName}}',
    failedJoinVoiceAlertTitle: 'Failed to Join Voice',
    failedJoinVoiceAlertMessage:
      'There has been an error connecting to voice. Please wait a moment before trying again.',
  },
}
