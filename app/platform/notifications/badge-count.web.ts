import type { BadgeCount } from './badge-count.types'

/** Only installed web apps have an icon, and only some browsers support badges on it. */
export const { setBadgeCount, clearReadNotifications }: BadgeCount = {
  setBadgeCount: (count) => void navigator.setAppBadge?.(count).catch(() => {}),
  clearReadNotifications() {},
}
