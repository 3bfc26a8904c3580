export interface InAppBrowser {
  isBrowserAvailable(): Promise<boolean>
  /** Opens a page in a browser above the app. */
  openInBrowser(address: string): Promise<void>
  closeBrowser(): void
  /** For what can't wait: closes a page that covers the app, unless it is a sign-on page. */
  stopReading(): void
  /**
   * Opens a sign-on page and waits for the redirect: resolves to the full return URL, or null when the user closed the
   * page. `isPrivate` shares no cookies with the device's browser.
   */
  signOnInBrowser(address: string, returnAddress: string, isPrivate?: boolean): Promise<string | null>
  /** The URL to which a sign-on page redirects. On Android, it includes a host for games. */
  getReturnAddress(path: 'oauth' | 'callback', isOfGame: boolean): string
  /** Opens a sign-on page whose result reaches the app as a link. */
  signOnByLink(address: string): Promise<void>
  /** Call at the start: if this window is the sign-on's return page, it passes the URL to the window that waits. */
  finishSignOn(): void
}
