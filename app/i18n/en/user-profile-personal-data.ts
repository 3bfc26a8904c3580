export const userProfilePersonalData = {
  bioTitle: 'Bio',
  bioPlaceholder: 'Tell people about yourself',
  usernameTitle: 'Username',
  usernameConflictError: 'Sorry that username is taken.',
}
