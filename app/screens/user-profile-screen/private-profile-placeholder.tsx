import { PrivateCommunityPlaceholder } from '../community-screen/private-community-placeholder'

/** In place of the tabs, for people who aren't friends. */
export const PrivateProfilePlaceholder = () => (
  <PrivateCommunityPlaceholder titleTx="userProfile.private" descriptionTx="userProfile.privateDescription" />
)
