export interface CodeFiles {
  /** Whether an import() failed because its files didn't load, and not because their code threw. */
  isLoadFailure(error: unknown): boolean
  /** Whether the server now has another build, whose files this one doesn't know. */
  isOutdated(): Promise<boolean>
}
