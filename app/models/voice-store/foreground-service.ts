import type { CallService, CallServiceClass } from './foreground-service.types'

/** No-op: only Android needs one. */
export const ForegroundService: CallServiceClass = class implements CallService {
  static setRootStore() {}
  readonly serviceRunning = false
  async startForegroundService() {}
  stopForegroundService() {}
  async updateForegroundNotification() {}
}
