export interface Sharing {
  /** False in most desktop browsers. */
  hasShareSheet: boolean
  /**
   * Opens the share sheet for a URL; rejects if it is closed without a choice. Where there is none, the URL is copied:
   * tell the user.
   */
  shareAddress(address: string): Promise<'shared' | 'copied'>
  /** Same for a text. */
  shareText(text: string, title: string): Promise<'shared' | 'copied'>
}
