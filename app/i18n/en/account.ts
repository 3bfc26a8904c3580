export const account = {
  settings: {
    settings: 'Settings',
    editProfile: 'Edit Profile',
    games: 'Games',
    notifications: 'Notifications',
    sendFeedback: 'Send Feedback',
    privacyPolicy: 'Privacy Policy',
    manageAccount: 'Manage Account',
    manualGameConnection: 'Manual Game Connection',
    more: 'More',
    additionalConnections: 'Additional Connections',
    admin: 'Admin',
    logOut: 'Log Out',
    inviteFriends: 'Invite Friends',
    inviteFromContacts: 'Invite from contacts',
    inviteBySMS: 'Invite friends by SMS',
    inviteBy: 'Invite friends by...',
    inviteYourFriends: 'Invite your friends',
    getHelp: 'Get Help',
    playground: 'Playground',
    verifyYourAge: 'Verify your age',
    learnMoreAgeExtra: ' about our age verification process here',
    generateEventLink: 'Generate Event Link',
    appVersion: 'App Version {{version}} - {{update}}',
    upToDate: 'up to date',
    logOutOf: 'Logout of {{username}}',
    sureToLogOut: 'Are you sure you want to log out of this account?',
    confirmLogOut: 'Logout',
  },

  aboutTolvaScreen: {
    title: 'About Tolva',
    about: 'About',
    text: 'Tolva is made for people who play online games together. This is an early version.',
  },

  accountPrivacyScreen: {
    privateProfile: 'Private Profile',
    privateProfileLabel:
      'When your profile is public, everyone on Tolva can see your activity, events, stats and badges.\n\nWhen your profile is private, only your friends can see them. Everyone else sees just your picture, username and bio.',
    switchToPrivateHeader: 'Switch to Private Profile?',
    switchPrivateProfileLabel: 'Only your friends will see your activity, events, stats and badges.',
    switchPrivateRequestsLabel: 'You’ll still get friend requests and message requests from everyone.',
    switchToPrivateButton: 'Switch to Private',
    switchToPublicHeader: 'Switch to Public Profile?',
    switchPublicProfileLabel: 'Everyone will see your activity, events, stats and badges.',
    switchPublicRequestsLabel: 'You’ll get friend requests and message requests as before.',
    switchToPublicButton: 'Switch to Public',
  },

  additionalConnections: {
    additionalConnections: 'Additional Connections',
    twitchAccount: 'Twitch Account',
    discordAccount: 'Discord Account',
    disconnectAccount: 'Disconnect Account',
    sureDelete: 'Are you sure you would like to disconnect your {{provider}} Account?',
  },

  ageVerification: {
    bottomSheetTitle: 'Age Verification',
    bottomSheetTitleWithAge: 'Age Verification ({{age}}+)',
    detailsTextGeneral:
      'Age verification is used for certain events and communities that require being above legal age limits, as they have prizes and/or content intended for a mature audience.',
    detailsTextCommunity:
      'This community is intended for adults above the legal drinking age as it has prizes and/or content intended for a mature audience. To join this community you must verify you’re 21+.',
    detailsTextEvent:
      'This event is intended for adults above the legal drinking age as it has prizes and/or content intended for a mature audience. To join this event you must verify you’re 21+.',
    acceptedIDs: 'Accepted IDs are:',
    driversLicense: '• Drivers License',
    stateID: '• State ID',
    militaryID: '• Military ID',
    yourPrivacyMatters: 'Your Privacy Matters',
    yourPrivacyMattersText:
      'This is only to verify your age using a valid ID. The personal information contained on your documents is not saved by Tolva; nor is it shared by Tolva with the event organizer, game, or any other entity.',
    verifyNow: 'Verify now',
    idExpired: 'This ID is expired',
    idUnreadable: 'This ID can’t be read',
    pleaseRetry: 'Please retry with another ID.',
    month: 'Month',
    day: 'Day',
    year: 'Year',
    noDate: 'There is no such day in the past.',
  },

  deleteAccount: {
    deleteAccount: 'Delete Account',
    title: 'Sad to see you go.',
    reasonSubTitle: 'Select a reason for this decision:',
    reasonTextSubTitle: 'Please briefly describe your reason below:',
    needABreak: 'Need a break',
    troubleGettingStarted: 'Trouble getting started',
    concernedDataPrivacy: 'Concerned about my data and privacy',
    alreadyOwnAccount: 'I already own an account',
    notEnoughGames: 'Not enough games to connect',
    troubleFindingFriends: 'Trouble finding friends and people',
    notEnoughEvents: 'Not enough events to play in',
    somethingElse: 'Something else',
    deleteAlert:
      'Deleting your account will erase your content, profile, comments, likes, events, and friends permanently.',
    enterPhoneNumber: 'Enter your phone number {{number}} to delete your account',
    deleteMyAccount: 'Delete My Account',
    incorrectPhoneNumber: 'Incorrect Phone Number',
    tellUsMore: 'Tell us more here...',
  },

  submitFeedbackScreen: {
    title: 'Feedback',
    yourInput: 'We 💙 Your Input.',
    whichPart: 'Which part of Tolva would you like to give suggestions on? ',
    suggestion: '{{category}} Suggestion',
    placeholder: 'How could we make Tolva even better?',
    whatIsSent:
      'Your report will include some information about your device and Tolva account so we can have more context around your feedback. If you’ve verified your phone number, or added a support email, we might reach out to you as well. To learn what if we use and how, check out our ',
    submit: 'Submit',
  },

  loginAsUserScreen: {
    loginAsUser: 'Login As User',
    switchBackToRealAccount: 'Switch Back to Real Account',
    refreshList: 'Refresh List',
    clearTestEventAlertTitle: 'Clear test event?',
  },
}
