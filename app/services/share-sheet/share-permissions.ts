export interface SharePermissions {
  /** By the system's share sheet. */
  share_to: boolean
  copy_link: boolean
  /** In a post of the user's own. */
  post: boolean
  /** As a direct message. */
  dm: boolean
}

const allow = (...ways: (keyof SharePermissions)[]): SharePermissions => ({
  share_to: ways.includes('share_to'),
  copy_link: ways.includes('copy_link'),
  post: ways.includes('post'),
  dm: ways.includes('dm'),
})

const nothing = allow()

/** What can be done with each type of shared object. */
export const ShareObjectTypePermissionMap: Record<string, SharePermissions | undefined> = {
  event: allow('share_to', 'copy_link', 'post', 'dm'),
  'event-media': allow('share_to', 'copy_link', 'dm'),
  'user-profile': allow('share_to', 'copy_link'),
  'user-media': allow('share_to', 'copy_link', 'dm'),
  'user-activity': allow('share_to', 'copy_link'),
  community: allow('share_to', 'copy_link'),
  'community-media': allow('share_to', 'copy_link', 'dm'),
  'match-details': allow('share_to', 'copy_link', 'post', 'dm'),
  youtube: allow('post'),
  'twitch-clip': allow('post'),
}

export const permissionsOf = (shareType = '') => ShareObjectTypePermissionMap[shareType] ?? nothing
