export const gameConnect = {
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
}
