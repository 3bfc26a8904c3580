/** Answers false when it leaves the press to the listener before it. */
type Listener = () => unknown

/** Going back by the device's own means: Android's back key, the browser's back button. */
export interface BackPress {
  /**
   * The newest listener is asked first; a press that none takes leaves the app. Returns the way to stop.
   * In the browser the Escape key does the same to what lies over a page, but never closes a page.
   */
  onBackPress(listener: Listener, closes?: 'overlay' | 'page'): () => void
  /** How many pages could be closed one after the other. */
  setPagesToClose(count: number): void
}
