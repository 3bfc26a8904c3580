export const signupUsernameScreen = {
  createUsername: 'Reserve Your Username',
  helpYourFriends: 'Choose something easily recognizable',
  username: 'Username',
  conflictError: 'Sorry that username is taken.',
}
