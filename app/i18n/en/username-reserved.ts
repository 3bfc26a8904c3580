export const usernameReserved = {
  subHead: 'Have you received an invite?',
  noInviteFound: 'No Invite Found',
  subNoInviteFound:
    "We couldn't find any invites for that email address. Be sure to verify the email that received an invitation",
  subNoInviteFoundTwitch:
    'We couldn’t find an invite for that Twitch Account. Please log in to the Twitch Account that receieved an invitation.',
  havingTrouble: 'Having trouble?',
  learnMore: ' Learn more.',
  footer: 'Have you received an invite?',
  usernameReservedDescription:
    'Your username is reserved.\n\nWe will text you as soon as your account is ready or if you’ve been invited!\n',
  continue: 'Continue →',
  howWereYouInvited: 'How were you invited?',
}
