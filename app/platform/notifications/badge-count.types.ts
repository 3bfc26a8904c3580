export interface BadgeCount {
  /** Sets the number on the app's icon. 0 removes it and, if `isUpToDate`, clears the displayed notifications. */
  setBadgeCount(count: number, isUpToDate?: boolean): void
}
