export interface Sharing {
  /** The system's share sheet for an address. Resolves when it was opened, fails when it could not be. */
  shareAddress(address: string): Promise<void>
}
