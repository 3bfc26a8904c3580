export type BundleStatus =
  | 'CHECKING_FOR_UPDATE'
  | 'UP_TO_DATE'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  /** Given up after the check or download stalled. */
  | 'UPDATE_IGNORED'

interface Listener {
  onStatus(status: BundleStatus): void
  /** From 0 to 1. */
  onProgress(share: number): void
  /** Called after the download. The update is installed once this resolves, or runs from the next start on. */
  mayInstall(): Promise<void>
}

export interface BundleUpdate {
  /**
   * Checks for a newer bundle of the app's code. If there is one with a valid signature, it is installed and the app
   * restarts: the call never returns. Rejects when the service can't be reached.
   */
  syncBundle(listener: Listener): Promise<void>
  /** Id of the running update; empty for the installed code. */
  getBundleLabel(): string
}
