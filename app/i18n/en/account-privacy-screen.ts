export const accountPrivacyScreen = {
  privateProfile: 'Private Profile',
  privateProfileLabel:
    'When your profile is public, everyone on Tolva can see your activity, events, stats and badges.\n\nWhen your profile is private, only your friends can see them. Everyone else sees just your picture, username and bio.',
  switchToPrivateHeader: 'Switch to Private Profile?',
  switchPrivateProfileLabel: 'Only your friends will see your activity, events, stats and badges.',
  switchPrivateRequestsLabel: 'People who aren’t your friends can no longer send you message and follow requests.',
  switchToPrivateButton: 'Switch to Private',
  switchToPublicHeader: 'Switch to Public Profile?',
  switchPublicProfileLabel: 'Everyone will see your activity, events, stats and badges.',
  switchPublicRequestsLabel: 'Everyone can send you message and follow requests.',
  switchToPublicButton: 'Switch to Public',
}
