export const gameVerificationScreen = {
  linkYourAccount: 'Link Your Account',
  username: 'Username',
  linkAccount: 'Link Account',
}
