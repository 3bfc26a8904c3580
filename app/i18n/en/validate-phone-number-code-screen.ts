export const validatePhoneNumberCodeScreen = {
  whatsTheCode: "What's the code?",
  enterTheCode: 'Enter the code sent to',
  resendCode: 'Resend Code',
  invalidCode: 'Invalid code',
}
