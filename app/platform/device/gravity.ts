import { DeviceMotion, type DeviceMotionOrientation } from 'expo-sensors'
import { IS_ANDROID } from '../constants'
import type { Gravity, Pull } from './gravity.types'

/**
 * Android measures along the edges of the device as it was built, and many tablets were built to lie on their side: by
 * how far the screen has turned since, the pull is along the screen's edges.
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
        // iPhones report how they are held instead.
        listener(IS_ANDROID ? alongScreen(pull, orientation) : pull)
      },
    )
    return () => subscription.remove()
  },
}
