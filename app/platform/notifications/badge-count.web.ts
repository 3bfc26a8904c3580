import type { BadgeCount } from './badge-count.types'

/** Only installed pages have an icon, and only some browsers put a number on it. */
export const { setBadgeCount }: BadgeCount = {
  setBadgeCount: (count) => void navigator.setAppBadge?.(count).catch(() => {}),
}
