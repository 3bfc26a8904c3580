import { PrivatePlaceholder } from 'app/components/private-placeholder'
import type { Community } from 'app/models/community-store/community'
import type { CommunityAccess } from './get-access'

/** Explains why the community's content is hidden, if it is. */
export function LockNotice({ community, access }: { community?: Community; access: CommunityAccess }) {
  const titleText = community?.private_message
  if (access.isStudent)
    return <PrivatePlaceholder titleText={titleText} descriptionTx="community.communityIsStudentDescription" />
  if (access.isExclusive)
    return <PrivatePlaceholder titleText={titleText} descriptionTx="community.communityIsExclusiveDescription" />
  if (access.isClosed)
    return (
      <PrivatePlaceholder
        titleTx="community.communityIsPrivate"
        descriptionTx="community.communityIsPrivateDescription"
      />
    )
  if (access.isDeactivated)
    return (
      <PrivatePlaceholder
        titleTx="community.communityIsDeactivated"
        descriptionTx="community.communityIsDeactivatedDescription"
      />
    )
  return null
}
