import type { DeviceOrientation, DeviceStore } from 'app/models/device-store/device-store'
import type { Pull } from 'app/platform/device/gravity.types'
import { orientationFromGravity } from './orientation-from-gravity'

/** Debounce time for an orientation change. */
const SETTLES = 500

/**
 * Debounces the sensor: a new orientation reaches the store only once it has lasted. The first reading counts at once,
 * since the stored orientation may be outdated.
 */
export function settleOrientation(store: Pick<DeviceStore, 'deviceOrientation' | 'setDeviceOrientation'>) {
  let pending: { orientation: DeviceOrientation; timer: ReturnType<typeof setTimeout> } | undefined
  let isFirst = true

  const commit = (orientation: DeviceOrientation) => {
    pending = undefined
    store.setDeviceOrientation(orientation)
  }

  return (pull: Pull) => {
    if (isFirst) {
      isFirst = false
      return commit(orientationFromGravity(pull, 'PORTRAIT'))
    }
    const current = store.deviceOrientation ?? 'PORTRAIT'
    const orientation = orientationFromGravity(pull, current)
    if (pending) {
      if (orientation === pending.orientation) return
      clearTimeout(pending.timer)
      pending = undefined
    } else if (orientation !== current) {
      pending = { orientation, timer: setTimeout(() => commit(orientation), SETTLES) }
    }
  }
}
