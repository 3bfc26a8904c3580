import type { DeviceInfo } from 'app/api/records/account'

export interface Device {
  APP_VERSION: string
  /** Bundle identifier or package name; null in browsers. */
  APP_ID: string | null
  IS_EMULATOR: boolean
  /** Device information. Each field is read separately: null where that fails. */
  getDeviceInfo(): Promise<DeviceInfo>
}
