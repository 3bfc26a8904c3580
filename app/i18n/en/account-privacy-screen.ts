export const accountPrivacyScreen = {
  privateProfile: '',
  privateProfileLabel: '',
  switchToPrivateHeader: '',
  switchPrivateProfileLabel: '',
  switchPrivateRequestsLabel: '',
  switchToPrivateButton: '',
  switchToPublicHeader: '',
  switchPublicProfileLabel: '',
  switchPublicRequestsLabel: '',
  switchToPublicButton: '',
}
