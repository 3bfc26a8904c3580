import { types } from 'mobx-state-tree'
import { type Notification, NotificationModel, type UserNotificationCategory } from './notification'
import { type NotificationFeed, NotificationFeedListDataModel } from './notification-feed'

const feedOf = (category: UserNotificationCategory) => types.optional(NotificationFeedListDataModel, { category })

const newestFirst = (one: Notification, other: Notification) =>
  Number(other.sort_updated_at ?? 0) - Number(one.sort_updated_at ?? 0)

/** A notification may be in several lists, each with its own copy. */
export const NotificationListsModel = types
  .model({
    /** Requests and invitations that the user hasn't answered yet, by id. */
    actions: types.map(NotificationModel),
    pinnedNotifications: types.map(NotificationModel),
    allNotificationsFeed: feedOf('All'),
    communityNotificationsFeed: feedOf('Community'),
    eventNotificationsFeed: feedOf('Event'),
    groupNotificationsFeed: feedOf('Group'),
    socialNotificationsFeed: feedOf('Social'),
    systemNotificationsFeed: feedOf('System'),
  })
  .views((self) => ({
    /** In the order of the categories. */
    get feeds(): NotificationFeed[] {
      return [
        self.allNotificationsFeed,
        self.eventNotificationsFeed,
        self.socialNotificationsFeed,
        self.systemNotificationsFeed,
        self.communityNotificationsFeed,
        self.groupNotificationsFeed,
      ]
    },
    get sortedActions(): Notification[] {
      return [...self.actions.values()].sort(newestFirst)
    },
    sortedPinnedNotifications: ({ category = 'All' }: { category?: UserNotificationCategory } = {}): Notification[] =>
      [...self.pinnedNotifications.values()]
        .filter((one) => category === 'All' || one.category === category)
        .sort(newestFirst),
  }))
  .views((self) => ({
    notificationFeedForCategory: (category: UserNotificationCategory): NotificationFeed | null =>
      self.feeds.find((feed) => feed.category === category) ?? null,
    /** All copies of each notification. */
    allNotificationObjectsForIds(ids: string | string[]): Record<string, Notification[]> {
      const copiesOf = (id: string) =>
        [
          self.actions.get(id),
          self.pinnedNotifications.get(id),
          ...self.feeds.map(({ notifications }) => notifications.find((one) => one.id === id)),
        ].filter((copy) => copy !== undefined)
      return Object.fromEntries([ids].flat().map((id) => [id, copiesOf(id)]))
    },
  }))
