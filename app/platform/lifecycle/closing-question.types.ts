export interface ClosingQuestion {
  /** Whether the browser asks before its tab is closed or reloaded. */
  setAsksBeforeClosing(asks: boolean): void
}
