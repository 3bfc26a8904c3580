export const studentCommunityVerifyEmail = {
  title: 'What’s your email?',
  description: 'Enter your email to continue.',
  needHelp: 'Need help?',
  learnMore: 'Learn more.',
}
