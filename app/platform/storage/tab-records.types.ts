/** A browser's tabs share one storage, so each tab keeps its unsent posts and messages in a record of its own. */
export interface TabRecords {
  /**
   * Claims this tab's own record and those left behind by closed tabs, and returns their keys. No other tab can claim
   * these then. Empty where nothing is shared.
   */
  claimRecords(): Promise<string[]>
  /** The keys of all tabs' records. */
  findRecords(): string[]
  removeRecords(keys: string[]): void
}
