import type { CallService, CallServiceClass } from './foreground-service.types'

/** Only Android needs one. */
export const ForegroundService: CallServiceClass = class implements CallService {
  static setRootStore() {}
  readonly serviceRunning = false
  stopForegroundService() {}
  async updateForegroundNotification() {}
}
