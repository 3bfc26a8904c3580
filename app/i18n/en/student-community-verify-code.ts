export const studentCommunityVerifyCode = {
  title: 'Enter Verification Code',
  description: 'Please enter the code sent to your email address.',
  codeNotWorking: 'Code not working?',
  contactSupport: 'Contact Support',
  resendCode: 'Resend Code',
}
