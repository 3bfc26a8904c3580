export interface Sharing {
  /** The share sheet for a URL. Resolves when it was opened, rejects when that failed. */
  shareAddress(address: string): Promise<void>
  /** Same for a text. Without a share sheet the text is copied: tell the user. */
  shareText(text: string, title: string): Promise<'shared' | 'copied'>
}
