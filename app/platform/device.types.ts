import type { DeviceInfo } from 'app/api/records/account'

export interface Device {
  APP_VERSION: string
  /** The bundle identifier or package name; null in a browser. */
  APP_ID: string | null
  IS_EMULATOR: boolean
  /** What the device tells of itself, each field on its own: what cannot be read is null. */
  getDeviceInfo(): Promise<DeviceInfo>
}
