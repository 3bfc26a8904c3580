export const joining = {
  WelcomeScreen: {
    learnTheGame: 'How To Play',
    gainAccess: 'Tips from experienced players',
    getStarted: 'Get Started',
    login: 'Login',
    loginEnter: 'Enter the phone number.',
    loginPlacehold: 'Phone number',
    whatsCode: "What's the code?",
    loginVerifyYourPhone: 'Enter the code sent to {{phoneNumber}} to sign in',
    continueIfYouAgree: 'Continue if you agree to',
    byRegisteringYouAgree: 'By registering, you agree to Tolva’s',
    ourTerms: 'our terms',
    privacyPolicy: 'privacy policy',
    welcome: 'Welcome!',
    welcomeDescription:
      'Our team is working hard to make Tolva\nready for every gamer. 🌎\n\nWe are gradually adding people as our\nteam rolls out the finishing touches.\n\nContinue below to reserve your username and join the list to receive an invite.\n\nKeep an eye out for opportunities to join as a member of select communities. 👀',
    welcomeBack: 'Welcome Back',
    greatToSeeYou: "It's great to see you again!",
    joinTolva: 'Join Tolva',
    registerOptions: 'Register using your phone number or an existing game account',
    continueWithSMS: 'Continue with SMS',
    continueWithDiscord: 'Continue with Discord',
    continueWithTolva: 'Continue with Tolva ID',
    continueWith2K: 'Continue with 2K Account',
    continueWithRiot: 'Continue with Riot Account',
    addYourMobileNumberTitle: 'Add your Mobile Number',
    addYourMobileNumberText: 'We’ll text a code to verify your phone.',
    verifyYourPhoneTitle: 'Verify your Phone',
    verifyYourPhoneText: 'Enter the code sent to {{phoneNumber}}',
    resendCode: 'Didn’t receive code?',
    newCodeSent: 'NEW CODE SENT',
    pushNotificationTitle: 'Push Notifications are a vital part of our service',
    pushNotificationText: 'Choose to enable push notifications to join in-game events, win rewards, and much more.',
    pickUsernameTitle: 'Pick a Username',
    pickUsernameText: 'Choose something easily recognizable',
    chooseProfilePicTitle: 'Choose profile picture',
    chooseProfilePicText: 'Everyone will see your picture.\nTap to change the image.',
    createAccount: 'Create Account',
    enterUsername: 'Enter Username',
    tagLine: 'PLAY TOGETHER.',
    footerText: 'Find players, join games and events, and keep in touch, all in one place.',
    sessionExpiredTitle: 'Session Expired',
    sessionExpiredMessage: 'Your session has expired. Please start again.',
  },

  loginScreen: {
    usernamePlaceholder: 'Username',
    passwordPlaceholder: 'Password',
    forgotSomething: 'Forgot Something?',
    invalidUsernamePassword: 'Invalid username or password',
    login: 'Login',
  },

  validatePhoneNumberScreen: {
    whatsYourNumber: "What's your number?",
    wellTextVerifyCode: "We'll text a code to verify your phone",
    noMatchingNumber: 'Number not associated with Tolva account',
    invalidPhoneNumber: 'Invalid phone number',
    conflictPhoneNumber: 'This number is already in use by another account',
  },

  validatePhoneNumberCodeScreen: {
    whatsTheCode: "What's the code?",
    enterTheCode: 'Enter the code sent to {{phoneNumber}}',
    resendCode: 'Resend Code',
    invalidCode: 'Invalid code',
  },

  signupBirthdayScreen: {
    whensYourBirthday: "When's your birthday?",
    birthday: 'Birthday',
  },

  signupUsernameScreen: {
    createUsername: 'Reserve Your Username',
    helpYourFriends: 'Choose something easily recognizable',
    username: 'Username',
    conflictError: 'Sorry that username is taken.',
  },

  onboardingUsernameConfirm: {
    pleaseConfirm: 'Please confirm your username and icon.\nYou can change these at any time.',
    welcomeToTolva: 'Welcome to Tolva',
  },

  usernameReserved: {
    subHead: 'Have you received an invite?',
    noInviteFound: 'No Invite Found',
    subNoInviteFound:
      "We couldn't find any invites for that email address. Be sure to verify the email that received an invitation",
    subNoInviteFoundTwitch:
      'We couldn’t find an invite for that Twitch Account. Please log in to the Twitch Account that received an invitation.',
    havingTrouble: 'Having trouble?',
    learnMore: ' Learn more.',
    footer: 'Have you received an invite?',
    usernameReservedDescription:
      'Your username is reserved.\n\nWe will text you as soon as your account is ready or if you’ve been invited!\n',
    continue: 'Continue →',
    howWereYouInvited: 'How were you invited?',
    otherWays: 'Learn more about Tolva and other ways to gain access ',
    otherWaysLink: 'here.',
    byTwitch: 'Twitch Entry',
    byEmail: 'Email',
  },

  signupProfilePictureScreen: {
    addProfilePicture: 'Add Profile Picture',
    allowAccess: 'Allow access to your camera roll to upload a profile photo',
    welcomeToTolva: 'Welcome to Tolva',
    connectYourGames: 'Connect your games and have fun. You can change your username at any time.',
    changeUsername: 'Change Username',
  },

  signupAddGamesScreen: {
    addYourGames: 'Add your games',
    whatDo: 'What do you play?',
    unlockNewTolva:
      'Unlock new Tolva features when you link a game to your account! Join events, add friends, view stats, earn rewards, and more!',
    tapToLink: 'Tap a game to link it',
    comingSoon: 'We just launched and have more of\n our favorite games coming soon. ',
    letsPlay: "Let's Play",
    additionalActionRequired: 'Additional action required to complete connection',
    removeGame: 'Remove Game',
    removeDescriptionText:
      'Tap a game to remove. Doing this will remove you from any events and teams that require the game connection.',
    alertConfirmTitle: 'Are you sure?',
    firstSkip: 'Skip game connect?',
    secondSkip: 'Are you sure?',
    firstSkipDescription: 'You cannot join events and earn rewards if your game is not connected. Continue anyway?',
    secondSkipDescription: 'Free rewards are waiting for you!',
    reverifyGame: 'You can re-verify this game later\n if you change your mind',
    removeGameConfirmation: 'Do you want to remove\n {{gameName}} ?',
    statsDisplayedOnProfile:
      "When connecting a game,\n your stats will be displayed on your profile.\nDon't worry, you can change this later.",
    directlyConnectedFavoriteGames:
      'Tolva is directly connected to your favorite games. Tap to add your game account(s) for the best experience!',
    gameSuccess: 'Game successfully connected.',
    countPending: '{{count}} Pending',
    countConnected: '{{count}} Connected',
  },

  allowNotificationsScreen: {
    stayConnected: 'Stay connected with push notifications',
    joinGames: 'Join games on the go, accept requests, receive messages (and more) with push notifications',
  },
}
