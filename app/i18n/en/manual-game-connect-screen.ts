export const manualGameConnectScreen = {
  manualGameConnection: 'Manual Game Connection',
  pasteYourCodeLink: 'Paste your code link from the Tolva browser page to successfully connect your game',
  pasteYourUrlHere: 'Paste your URL here',
  stillNeedHelp: 'Still need help?',
  invalidCode: 'Invalid code. Please contact support.',
}
