export interface BadgeCount {
  /**
   * The number on the app's icon; 0 removes it, and once it is up to date also the notifications that the system still
   * shows.
   */
  setBadgeCount(count: number, isUpToDate?: boolean): void
}
