export const cs2VerificationScreen = {
  title: 'Counter-Strike 2',
  signInSteam: 'Sign in through Steam',
  valveMatchmaking: 'Valve Matchmaking',
  valveMatchmakingDescription:
    'Please enter your Authentication Code and Match Token to grant Tolva access your stats and match history.',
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
}
