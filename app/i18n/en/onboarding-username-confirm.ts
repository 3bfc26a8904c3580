export const onboardingUsernameConfirm = {
  pleaseConfirm: 'Please confirm your username and icon.\nYou can change these at any time.',
  welcomeToTolva: 'Welcome to Tolva',
}
