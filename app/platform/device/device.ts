import type { DeviceInfo } from 'app/api/records/account'
import { applicationId, getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from 'expo-application'
import { getCarrierNameAsync } from 'expo-cellular'
import * as Hardware from 'expo-device'
import { PixelRatio } from 'react-native'
import { IS_ANDROID } from '../constants'
import type { Device } from './device.types'

/** Device-check tokens and serial numbers are not available to apps like ours. */
const readers: Record<keyof DeviceInfo, () => unknown> = {
  token: () => null,
  carrier: getCarrierNameAsync,
  fingerprint: () => Hardware.osBuildFingerprint,
  systemName: () => Hardware.osName,
  systemVersion: () => Hardware.osVersion,
  uniqueId: () => (IS_ANDROID ? getAndroidId() : getIosIdForVendorAsync()),
  emulator: () => !Hardware.isDevice,
  serialNumber: () => null,
  androidId: () => (IS_ANDROID ? getAndroidId() : null),
  apiLevel: () => Hardware.platformApiLevel,
  deviceId: () => Hardware.modelId ?? Hardware.designName,
  fontScale: () => PixelRatio.getFontScale(),
  model: () => Hardware.modelName,
}

export const { APP_VERSION, APP_ID, IS_EMULATOR, getDeviceInfo }: Device = {
  APP_VERSION: nativeApplicationVersion ?? '',
  APP_ID: applicationId,
  IS_EMULATOR: !Hardware.isDevice,
  async getDeviceInfo() {
    const fields = Object.entries(readers).map(async ([field, read]) => {
      const value = await Promise.resolve()
        .then(read)
        .catch(() => null)
      return [field, value ?? null]
    })
    return Object.fromEntries(await Promise.all(fields))
  },
}
