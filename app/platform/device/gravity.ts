import { DeviceMotion, type DeviceMotionOrientation } from 'expo-sensors'
import { IS_ANDROID } from '../constants'
import type { Gravity, Pull } from './gravity.types'

/**
 * Android measures along the device's natural orientation, which is landscape on many tablets. Rotating the pull by how
 * far the screen has turned aligns it with the screen's edges.
 */
const alongScreen = ({ x, y }: Pull, turned: DeviceMotionOrientation): Pull =>
  ({ 0: { x, y }, 90: { x: -y, y: x }, 180: { x: -x, y: -y }, [-90]: { x: y, y: -x } })[turned]

export const { onGravity }: Gravity = {
  onGravity(listener) {
    DeviceMotion.setUpdateInterval(100)
    const subscription = DeviceMotion.addListener(
      ({ accelerationIncludingGravity: all, acceleration: own, orientation }) => {
        if (!all) return
        const pull = {
          x: (all.x - (own?.x ?? 0)) / DeviceMotion.Gravity,
          y: (all.y - (own?.y ?? 0)) / DeviceMotion.Gravity,
        }
        // On iOS, `orientation` is how the device is held, not how far the screen has turned.
        listener(IS_ANDROID ? alongScreen(pull, orientation) : pull)
      },
    )
    return () => subscription.remove()
  },
}
