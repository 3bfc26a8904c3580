export const lookingForGroup = {
  lookingForGroupScreen: {
    lookingForGroup: 'Looking for Group',
    selectGame: 'Select Game',
    selectAGame: 'Select a game',
    setYourPreferences: 'Set your preferences',
    change: 'Change',
    findPlayers: 'Find Players',
    queueAsLobby: 'Queue as Lobby',
    mustSelectGame: 'Please select a game first',
    mustSetPreferences: 'Please set your preferences first',
    available: '{{count}} available',
    selectGameDesc: 'Pick what you want to play and we’ll find people to play it with.',
    selectGameWarning: 'Everyone in your lobby needs to have this game connected.',
    leaderCanceled: 'The lobby leader canceled LFG',
    removedFromLooking: 'You have been removed from LFG',
    currentLobby: 'Current Lobby',
    selectPlatform: 'Select a platform',
    yourPreferences: 'Your preferences',
    noGames: 'Connect a game account to find people who play it too.',
    connectGames: 'Connect a game',
    leaderStarts: 'The leader of your lobby starts the search.',
    setRoles: 'Choose what you want to play. The search starts once everyone in your lobby has chosen.',
  },

  lfgSheet: {
    lookingForGroup: 'Looking For Group',
    groupFound: 'Group Found',
    acceptToContinue: 'Accept to continue',
    secondsToAccept: '{{count}} seconds to accept',
    searching: 'Searching...',
    playersPending: '{{count}} Players Pending',
    cancelled: 'Looking for Group cancelled. Someone in your lobby wanted to cancel LFG.',
    ended: 'Looking for Group cancelled.',
    requeued:
      'Some group members did not accept or cancelled. We have requeued you with the other cool kids in your group.',
    cancelAlone: 'Are you sure you want to cancel?',
    cancelAsMember:
      'Are you sure you want to cancel? This will cancel LFG for your whole lobby and will remove you from the lobby.',
  },

  lookingForGroupPreferencesScreen: {
    lfgPreferences: 'LFG Preferences',
    preferences: 'Preferences',
    matchGroups: 'MATCH GROUPS',
    matchType: 'MATCH TYPE',
    agents: 'SELECT 3 DESIRED AGENTS',
    agentTip: 'We suggest focusing on three agents at a time to help you learn the meta.',
    roles: 'ROLE PREFERENCES',
    roleTip:
      'Choose carefully. Role preference is extremely important when considering team composition.  Learn more about each role by visiting the coaching tab.',
    maps: 'MAPS',
  },

  valorantPreferencesScreen: {
    title: 'Preferences',
    matchType: 'Match Type',
    pleaseSelectMatchType: 'Please select a match type',
    selectAgents: 'Select 3 Agents',
    selectAgentsDescription: 'We suggest focusing on three agents at a time to learn the meta',
    hostChose: 'Host chose:',
  },

  waitForOthers: {
    title: 'Waiting for others',
    description: 'Waiting for the members of your lobby to accept and set their preferences.',
    viewCurrentLobby: 'View Current Lobby',
    cancelLfg: 'Cancel LFG',
    sureCancel: 'Are you sure you want to cancel? This will cancel LFG for your whole lobby.',
    inviteSent: 'Invite Sent',
    selectingAgents: 'Selecting Agents',
  },

  lfgAssemblyScreen: {
    findingPlayers: 'Finding Players',
    roleLessons: 'Playing your role helps the whole team win.',
    gameModeLessons: 'Knowing the game mode gives your team a head start.',
    balanceMessage:
      'A balanced team is a serious advantage. So we’re searching for players that complement your play style. Hold tight!',
    waitingOnTeam: "Once the rest of the team accepts,\nyou'll all be grouped up!",
    glhf: 'GLHF!',
    acceptPendingDescription: 'Accept to be put in a lobby and begin adding each other in game!',
  },

  lfgHandoffScreen: {
    youHaveBeenAdded:
      "A voice channel has been created for your team. Check your DM's in discord for a link. Be sure to play your role!",
    somethingGoWrong: 'Something go wrong? ',
    reportError: 'Report an Error.',
    statsUnavailable: 'No Stats Available',
  },

  gameSettingsModal: {
    gameOverview: 'Game Overview',
    requiredSettings: 'Required Settings:',
  },
}
