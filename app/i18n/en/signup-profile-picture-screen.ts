export const signupProfilePictureScreen = {
  addProfilePicture: 'Add Profile Picture',
  allowAccess: 'Allow access to your camera roll to upload a profile photo',
  welcomeToTolva: 'Welcome to Tolva',
  connectYourGames: 'Connect your games and have fun. You can change your username at any time.',
  changeUsername: 'Change Username',
}
