export const pdfViewerScreen = {
  termsOfService: 'Terms of Service',
  privacyPolicy: 'Privacy Policy',
  alphaTestingAgreement: 'Alpha Testing Agreement',
  termsOfSale: 'Terms of Sale',
}
