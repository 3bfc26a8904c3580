export interface Sharing {
  /** The system's share sheet for an address. Resolves when it was opened, fails when it could not be. */
  shareAddress(address: string): Promise<void>
  /** The same for a text. Where there is no share sheet the text is copied, and the user has yet to hear of it. */
  shareText(text: string, title: string): Promise<'shared' | 'copied'>
}
