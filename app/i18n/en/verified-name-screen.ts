export const verifiedNameScreen = {
  lookAtYou: 'Look at you!!',
  youveBeenInvited:
    'You’ve been invited as a verified person! Please enter your legal first and last name below to confirm.',
  firstName: 'First Name',
  lastName: 'Last Name',
  whatIsVerification: 'What is verification?',
  becomeVerified: 'Become Verified',
  learnMore: 'The blue Verified badge on Tolva lets people know that an account of public interest is authentic.',
}
