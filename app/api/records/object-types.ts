/** Types of objects that can be applauded and commented on. */
export const ObjectTypes = {
  user_media: 'user-media',
  user_activity: 'user-activity',
  user_comment: 'user-comment',
  community_media: 'community-media',
  event: 'event',
} as const

export type ObjectType = (typeof ObjectTypes)[keyof typeof ObjectTypes]
