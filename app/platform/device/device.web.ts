import Constants from 'expo-constants'
import type { Device } from './device.types'

export const { APP_VERSION, APP_ID, IS_EMULATOR, getDeviceInfo }: Device = {
  APP_VERSION: Constants.expoConfig?.version ?? '',
  APP_ID: null,
  IS_EMULATOR: false,
  getDeviceInfo: async () => ({
    token: null,
    carrier: null,
    fingerprint: null,
    systemName: 'Web',
    systemVersion: null,
    uniqueId: null,
    emulator: false,
    serialNumber: null,
    androidId: null,
    apiLevel: null,
    deviceId: null,
    fontScale: null,
    model: null,
  }),
}
