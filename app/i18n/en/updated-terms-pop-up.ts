export const updatedTermsPopUp = {
  termsOfUse: 'Terms of Use',
  updatedTermsOfUse: 'Updated Terms of Use',
  weEncourageYou: 'We encourage you to view our updated Terms of Use and Privacy Policy',
  privacyPolicyBullet: '• Privacy Policy',
  termsOfServiceBullet: '• Terms of Service',
  byCheckingThisBox:
    'By checking this box, I confirm that I have reviewed and agree to the Terms of Use and acknowledge the Privacy Policy.',
  beforeYouCanProceed:
    'Before you can proceed, you must review and agree to the updated Terms of Use and Privacy Policy',
}
