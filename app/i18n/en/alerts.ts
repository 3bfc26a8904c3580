export const alerts = {
  somethingWentWrong: 'Something went wrong. Please try again.',
  leaveThisPage: 'Leave this page?',
  unsavedChangesLost: 'Any unsaved changes will be lost',
  dynamicLinkError: "Oops! Can't get that link",
}
