import { PrivatePlaceholder } from 'app/components/private-placeholder'

/** In place of the tabs, for people who aren't friends. */
export const PrivateProfilePlaceholder = () => (
  <PrivatePlaceholder titleTx="userProfile.private" descriptionTx="userProfile.privateDescription" />
)
