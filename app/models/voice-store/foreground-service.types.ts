import type { RootStore } from 'app/models/root-store/root-store'

/** Keeps a call alive in the background, where Android requires a notification for it. */
export interface CallService {
  readonly serviceRunning: boolean
  /** Call it once the microphone is allowed, and before joining. In the background it waits for the app's return. */
  startForegroundService(): Promise<void>
  stopForegroundService(): void
  /** Shows the call's state, if the service runs. */
  updateForegroundNotification(): Promise<void>
}

export interface CallServiceClass {
  new (): CallService
  /** The stores that the notification's buttons act on. */
  setRootStore(rootStore: RootStore): void
}
