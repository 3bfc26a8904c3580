export const games = {
  gameConnect: {
    connectGame: 'Connect Game',
    newGameConnected: 'New Game Connected!',
    verifyingUnlocked: 'Verifying Unlocked',
    newCommunities: 'New Communities',
    start: 'Would you like to connect this game account?',
    pending: 'Confirm in-game to complete connection.',
    success: 'Your game account is now connected to Tolva. You can change game connects at any time in Settings.',
    cancel:
      "Wrong User?\nMake sure you're logged into the correct {{platformName}} account before scanning the TolvaConnect QR Code.",
    timeoutError: 'Your request in-game has timed out.',
    cancelMessage: 'Your request was cancelled in-game',
    gameConnectAutoJoinTitle: 'Successfully Connected',
    gameConnectAutoJoinSubtitle: "You've been added to their official community and official events!",
    officialCommunities: 'Official Communities',
    eventsJoined: 'Events Joined',
    otherEvents: 'Other Events',
    connectYourGames: 'Connect your games and start earning rewards!',
  },

  manualGameConnectScreen: {
    manualGameConnection: 'Manual Game Connection',
    pasteYourCodeLink: 'Paste your code link from the Tolva browser page to successfully connect your game',
    pasteYourUrlHere: 'Paste your URL here',
    stillNeedHelp: 'Still need help?',
    invalidCode: 'Invalid code. Please contact support.',
  },

  gameVerificationScreen: {
    linkYourAccount: 'Link Your Account',
    username: 'Username',
    linkAccount: 'Link Account',
    linkGameAccount: 'Link your {{game}} account',
    linkAccountByName: 'Link your {{game}} account using your {{nameTerm}}',
    unknownError: 'There was an unknown error during verification.\nPlease try again.',
    verificationPending: 'Game Verification Pending',
  },

  cs2VerificationScreen: {
    title: 'Counter-Strike 2',
    signInSteam: 'Sign in through Steam',
    valveMatchmaking: 'Valve Matchmaking',
    valveMatchmakingDescription:
      'Please enter your Authentication Code and Match Token to grant Tolva access to your stats and match history.',
    authenticationCode: 'Authentication Code',
    matchToken: 'Match Token',
    verifyAccount: 'Verify Account',
    howToAccess: 'How to Access your codes',
    use: 'Use',
    thisLink: 'this link',
    toViewWebpage: 'to view the webpage.',
    accessCodesStep2:
      'Under "Access to your Match History" section, copy both codes into this page. If you do not have a Token or Code, tap on "Create Authentication Code". Both token and code is required.',
    screenshotFromValve: 'Screenshot from Valve',
    conflictErrorText: 'Account already connected to another Tolva user',
  },
}
