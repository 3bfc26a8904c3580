import type { RootStore } from 'app/models/root-store/root-store'

/** Keeps a call alive in the background, where Android requires a notification for it. */
export interface CallService {
  readonly serviceRunning: boolean
  stopForegroundService(): void
  /** Starts the service if needed, and updates its notification. */
  updateForegroundNotification(): Promise<void>
}

export interface CallServiceClass {
  new (): CallService
  /** The stores that the notification's buttons act on. */
  setRootStore(rootStore: RootStore): void
}
