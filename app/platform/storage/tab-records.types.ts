/** A browser's tabs share one storage. What is written in one of them has a record of its own there. */
export interface TabRecords {
  /**
   * The keys of this tab's own record and of those left by tabs that have ended, which no other tab gets then. None
   * where nothing is shared.
   */
  claimRecords(): Promise<string[]>
  /** The keys of all tabs' records. */
  findRecords(): string[]
  removeRecords(keys: string[]): void
}
