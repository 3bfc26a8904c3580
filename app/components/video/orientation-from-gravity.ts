import type { DeviceOrientation } from 'app/models/device-store/device-store'
import type { Pull } from 'app/platform/device/gravity.types'

/** Hysteresis: small tilts don't change the orientation. */
export function orientationFromGravity({ x, y }: Pull, current: DeviceOrientation): DeviceOrientation {
  if (current === 'PORTRAIT') {
    if (x > 0.7) return 'LANDSCAPE'
    return x < -0.7 ? 'LANDSCAPE_REVERSE' : 'PORTRAIT'
  }
  const isFlat = y > -0.25 && y < 0.25
  if (!isFlat && y < -0.6) return 'PORTRAIT'
  const towardsOther = current === 'LANDSCAPE' ? -x : x
  if (towardsOther <= (isFlat ? 0.2 : 0.1)) return current
  return current === 'LANDSCAPE' ? 'LANDSCAPE_REVERSE' : 'LANDSCAPE'
}
