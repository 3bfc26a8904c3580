import type { Community } from 'app/models/community-store/community'
import type { CommunityAccess } from './get-access'
import { PrivateCommunityPlaceholder } from './private-community-placeholder'

/** Why there is nothing to see, if there isn't. */
export function LockNotice({ community, access }: { community?: Community; access: CommunityAccess }) {
  const titleText = community?.private_message
  if (access.isStudent)
    return <PrivateCommunityPlaceholder titleText={titleText} descriptionTx="community.communityIsStudentDescription" />
  if (access.isExclusive)
    return (
      <PrivateCommunityPlaceholder titleText={titleText} descriptionTx="community.communityIsExclusiveDescription" />
    )
  if (access.isClosed)
    return (
      <PrivateCommunityPlaceholder
        titleTx="community.communityIsPrivate"
        descriptionTx="community.communityIsPrivateDescription"
      />
    )
  if (access.isDeactivated)
    return (
      <PrivateCommunityPlaceholder
        titleTx="community.communityIsDeactivated"
        descriptionTx="community.communityIsDeactivatedDescription"
      />
    )
  return null
}
