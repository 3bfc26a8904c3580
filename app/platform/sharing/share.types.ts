export interface Sharing {
  /** Most browsers of computers have none. */
  hasShareSheet: boolean
  /** The share sheet for a URL; rejects when it is closed without a choice. Where there is none, it copies: tell so. */
  shareAddress(address: string): Promise<'shared' | 'copied'>
  /** Same for a text. */
  shareText(text: string, title: string): Promise<'shared' | 'copied'>
}
