export type BundleStatus = 'CHECKING_FOR_UPDATE' | 'UP_TO_DATE' | 'DOWNLOADING_PACKAGE' | 'INSTALLING_UPDATE'

interface Listener {
  onStatus(status: BundleStatus): void
  /** From 0 to 1. */
  onProgress(share: number): void
}

export interface BundleUpdate {
  /**
   * Looks for a newer bundle of the app's own code. One that is found, and signed with our key, is taken at once: the
   * app restarts with it, and the call never returns. Fails when the service cannot be reached.
   */
  syncBundle(listener: Listener): Promise<void>
  /** Names the update that is running; empty while the app runs the code it was installed with. */
  getBundleLabel(): string
}
