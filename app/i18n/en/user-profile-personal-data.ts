export const userProfilePersonalData = {
  bioTitle: '',
  bioPlaceholder: '',
  usernameTitle: '',
  usernameConflictError: '',
}
