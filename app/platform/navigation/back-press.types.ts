/** Return false to pass the press on to the previous listener. */
type Listener = () => unknown

export type Closes = 'page' | 'overlay' | 'dialog'

/** The device's back action: Android's back key or gesture, the browser's back button. */
export interface BackPress {
  /**
   * The newest listener is called first; an unhandled press leaves the app. Returns the unsubscribe function.
   * In the browser, Escape does the same for overlays, but never closes a page. A dialog stays above overlays that open
   * after it, such as the sheet for a found group.
   */
  onBackPress(listener: Listener, closes?: Closes): () => void
  /** The number of pages that back can close. */
  setPagesToClose(count: number): void
}
