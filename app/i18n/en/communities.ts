export const communities = {
  community: {
    joinCommunity: 'Join Community',
    about: 'About',
    events: 'Events',
    feed: 'Feed',
    bio: 'Bio',
    communityIsPrivate: 'This Community is Private',
    communityIsPrivateDescription: 'Join to see activity, events, and more',
    communityIsExclusive: 'This Community is Exclusive',
    communityIsExclusiveDescription: 'A password is required to join',
    communityIsStudentDescription: 'Student email verification required',
    communityIsDeactivated: 'This Community is Deactivated',
    communityIsDeactivatedDescription: 'This Community is no longer active',
    reportOverlay: 'Thanks for letting us know',
    invitesSent: 'Invites Sent',
    enterCode: 'Enter Code',
    bannedTitle: 'Permanently Blocked',
    bannedDescription:
      'As a result of many reports against your account, this account has been banned from all access to this community.\n\nIf you feel that you have been wrongfully penalized, contact support through our ',
    ownershipTransferRequired: 'Ownership Transfer Required',
    transferOwnership:
      'Please transfer the ownership of your community to another user before leaving this community. You can transfer ownership by going to Community Settings > Transfer Ownership.',
    goToSettings: 'Go to Settings',
  },

  communityMenu: {
    title: 'Community Menu',
    mute: 'Mute',
    muteDescription: 'Stop receiving alerts about this community',
    unmute: 'Unmute',
    unmuteDescription: 'Allow receiving alerts about this community',
    guidelines: 'Community Guidelines',
    guidelinesDescription: 'Review the rules of this community',
    invite: 'Invite Friends',
    inviteDescription: 'Invite friends to join this community',
    share: 'Share Community',
    report: 'Report',
    reportDescription: 'Report this community',
    leave: 'Leave Community',
    join: 'Join community',
    requestToJoin: 'Request to join',
  },

  communityRules: {
    title: 'Review community rules, then accept to join!',
    description: 'You are responsible for knowing and abiding by the rules this community has set.',
    acceptAndJoin: 'Accept & Join',
    verifyAgeTo: 'Verify your age to join',
    minAgeRuleTitle: 'Minimum Age\n{{age}}+',
  },

  discoverCommunities: {
    member: 'Member',
    join: 'Join',
    members: 'members',
  },

  communityEvents: {
    current: 'Current',
    past: 'Past',
    upcoming: 'Upcoming',
    ended: 'Ended',
    ongoing: 'Ongoing',
    currentEventsEmpty: 'No current events',
    upcomingEventsEmpty: 'No upcoming events',
    pastEvents: 'Past Events',
    unpublished: 'Unpublished',
  },

  allCommunityMembersScreen: {
    membersTitle: '{{communityName}} Members',
  },

  exclusiveCommunityCode: {
    title: 'Secret Code Plz',
    description: 'Please type the entry code this community provided you.',
    codeNotWorking: 'Code not working?',
    contactSupport: 'Contact Support',
  },

  studentCommunityVerifyEmail: {
    title: 'What’s your email?',
    description: 'Enter your email to continue.',
    needHelp: 'Need help?',
    learnMore: 'Learn more.',
  },

  studentCommunityVerifyCode: {
    title: 'Enter Verification Code',
    description: 'Please enter the code sent to your email address.',
    codeNotWorking: 'Code not working?',
    contactSupport: 'Contact Support',
    resendCode: 'Resend Code',
  },
}
