import { type Instance, types } from 'mobx-state-tree'
import { filledString, safeServerDate, safeString } from '../helpers/fields'
import { setters } from '../helpers/setters'

/** "All" stands for every notification. "Request" has no feed. */
export const UserNotificationCategories = ['All', 'Event', 'Social', 'System', 'Community', 'Group', 'Request'] as const

export const UserNotificationCategoriesEnumeration = types.enumeration('UserNotificationCategories', [
  ...UserNotificationCategories,
])

export type UserNotificationCategory = (typeof UserNotificationCategories)[number]

/** The store may hold several copies of a notification, so `id` can't be an identifier. */
export const NotificationModel = types
  .model('Notification', {
    id: types.string,
    user_id: types.string,
    /** One of `UserNotificationTypes`, or newer than this app. */
    notification_type: types.string,
    object_type: filledString(),
    object_id: filledString(),
    /** With parts in bold, see `parseAttributedString`. */
    title_text: types.string,
    sub_text: safeString(null),
    /** 0 while it is unread. */
    viewed: types.number,
    archived: types.number,
    updated_at: safeServerDate(),
    created_at: safeServerDate(),
    sort_updated_at: safeServerDate(),
    /** Same keys as in the push message. */
    data: types.maybeNull(types.map(filledString())),
    icon_img_url: safeString(null),
    media_img_url: safeString(null),
    /** One of `UserNotificationCategories`, or newer than this app. */
    category: safeString(null),
    pinned_until: safeServerDate(),
    /** Accepted on this device. */
    accepted: false,
    /** Deleted or declined on this device, or withdrawn before the user accepted it. */
    deleted: false,
  })
  .views((self) => ({
    get actionTaken() {
      return self.accepted || self.deleted
    },
    get payload(): Record<string, string> {
      return Object.fromEntries(self.data?.entries() ?? [])
    },
  }))
  .actions((self) => ({
    ...setters(self, 'viewed', 'archived'),
    setAccepted(isAccepted = true) {
      self.accepted = isAccepted
    },
    setDeleted(isDeleted = false) {
      self.deleted = isDeleted
    },
  }))

export interface Notification extends Instance<typeof NotificationModel> {}
