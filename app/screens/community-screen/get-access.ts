import type { Community } from 'app/models/community-store/community'

export interface CommunityAccess {
  isFollower: boolean
  isBanned: boolean
  isDeactivated: boolean
  /** Private, and the user isn't in. */
  isClosed: boolean
  /** Closed, and entered by a code. */
  isExclusive: boolean
  /** Closed, and entered by a code that is mailed. */
  isStudent: boolean
  maySeeSettings: boolean
}

/** What the user may see and do on the page of a community, as far as it is known. */
export function getAccess(community: Community | undefined, isFollower: boolean): CommunityAccess {
  const isDeactivated = Boolean(community?.is_deactivated)
  const isClosed = Boolean(community?.is_private) && !isFollower
  return {
    isFollower,
    isBanned: community?.userRole === 'banned',
    isDeactivated,
    isClosed,
    isExclusive: isClosed && community?.entry_type === 'code',
    isStudent: isClosed && community?.entry_type === 'email',
    maySeeSettings: Boolean(community?.isOwner || (!isDeactivated && community?.isOwnerAdminMod)),
  }
}
