export const community = {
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
}
