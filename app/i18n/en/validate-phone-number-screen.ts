export const validatePhoneNumberScreen = {
  whatsYourNumber: "What's your number?",
  wellTextVerifyCode: "We'll text a code to verify your phone",
  noMatchingNumber: 'Number not associated with Tolva account',
  invalidPhoneNumber: 'Invalid phone number',
  conflictPhoneNumber: 'This number is already in use by another account',
}
