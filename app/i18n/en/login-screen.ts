export const loginScreen = {
  usernamePlaceholder: 'Username',
  passwordPlaceholder: 'Password',
  forgotSomething: 'Forgot Something?',
  invalidUsernamePassword: 'Invalid username or password',
  login: 'Login',
}
