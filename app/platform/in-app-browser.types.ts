export interface InAppBrowser {
  isBrowserAvailable(): Promise<boolean>
  /** Opens a page above the app. */
  openInBrowser(address: string): Promise<void>
  closeBrowser(): void
  /**
   * Opens a sign-on page and waits until it leads to the return address: resolves with the whole address reached,
   * or null when the user closed it. `isPrivate` shares no cookies with the device's browser.
   */
  signOnInBrowser(address: string, returnAddress: string, isPrivate?: boolean): Promise<string | null>
  /** At the app's start: where the sign-on page returned to, this hands the address to the window that waits for it. */
  finishSignOn(): void
}
