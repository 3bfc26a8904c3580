export interface BadgeCount {
  /** Sets the number on the app's icon; 0 removes it. */
  setBadgeCount(count: number): void
  /** Removes the displayed notifications, all of which have been read. */
  clearReadNotifications(): void
}
