export interface CodeFiles {
  /** Whether an import() failed for want of its files; else it was their code that threw. */
  isLoadFailure(error: unknown): boolean
  /** Whether the server has another build by now, whose files this one can't name. */
  isOutdated(): Promise<boolean>
}
