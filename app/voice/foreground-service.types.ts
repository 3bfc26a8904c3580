import type { RootStore } from 'app/models/root-store/root-store'

/** Keeps a call alive while the app is off the screen, where the system asks for a notification in return. */
export interface CallService {
  readonly serviceRunning: boolean
  stopForegroundService(): void
  /** Starts the service when it isn't running, then shows how the call stands. */
  updateForegroundNotification(): Promise<void>
}

export interface CallServiceClass {
  new (): CallService
  /** The notification's buttons work on these stores. */
  setRootStore(rootStore: RootStore): void
}
