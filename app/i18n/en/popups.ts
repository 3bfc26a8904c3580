export const popups = {
  appUpdateNoticePopUp: {
    update: 'Update',
    updateRequired: 'Update Required',
    pleaseUpdateApp: 'We made some major improvements. Please update your Tolva app to the latest version.',
  },

  updatedTermsPopUp: {
    termsOfUse: 'Terms of Use',
    updatedTermsOfUse: 'Updated Terms of Use',
    weEncourageYou: 'We encourage you to view our updated Terms of Use and Privacy Policy',
    privacyPolicyBullet: '• Privacy Policy',
    termsOfServiceBullet: '• Terms of Service',
    byCheckingThisBox:
      'By checking this box, I confirm that I have reviewed and agree to the Terms of Use and acknowledge the Privacy Policy.',
    beforeYouCanProceed:
      'Before you can proceed, you must review and agree to the updated Terms of Use and Privacy Policy',
  },

  verifiedNameScreen: {
    lookAtYou: 'Look at you!!',
    youveBeenInvited:
      'You’ve been invited as a verified person! Please enter your legal first and last name below to confirm.',
    firstName: 'First Name',
    lastName: 'Last Name',
    whatIsVerification: 'What is verification?',
    becomeVerified: 'Become Verified',
    learnMore: 'The blue Verified badge on Tolva lets people know that an account of public interest is authentic.',
  },

  publicProfilesModal: {
    publicProfilesLive: 'Public Profiles\nare now live!',
    publicProfilesInfo:
      'Enable message and follow requests! Surface your content to the whole platform without any compromise. Try it out!',
    checkItOut: 'Check it out',
  },

  maintenanceModal: {
    undergoingMaintenanceTitle: 'Undergoing Maintenance',
    undergoingMaintenanceMessage: "We're currently undergoing maintenance. Come back shortly to see what's new!",
  },

  fullScreenLoaderOverlay: {
    downloadingUpdate: 'Downloading Update',
    installingUpdate: 'Installing Update',
  },

  shareHandler: {
    invalidTwitchClipUrl: 'Twitch clip URL is not valid',
    unsupportedUrl: 'Shared URL is not supported',
  },

  shareSheet: {
    searchFriends: 'Search friends',
    sendAsDirect: 'Send as a direct message:',
    noMessages: 'No messages to show',
    sharingError: 'Oops! Something went wrong sharing this content',
    commentPlaceholder: 'Add a comment...',
  },
}
