export interface BadgeCount {
  /** The number on the app's icon; 0 removes it. */
  setBadgeCount(count: number): void
}
