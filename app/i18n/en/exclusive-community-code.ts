export const exclusiveCommunityCode = {
  title: 'Secret Code Plz',
  description: 'Please type the entry code this community provided you.',
  codeNotWorking: 'Code not working?',
  contactSupport: 'Contact Support',
}
