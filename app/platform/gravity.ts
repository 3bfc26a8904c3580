import { DeviceMotion } from 'expo-sensors'
import type { Gravity } from './gravity.types'

export const { onGravity }: Gravity = {
  onGravity(listener) {
    DeviceMotion.setUpdateInterval(100)
    const subscription = DeviceMotion.addListener(({ accelerationIncludingGravity: all, acceleration: own }) => {
      if (!all) return
      listener({ x: (all.x - (own?.x ?? 0)) / DeviceMotion.Gravity, y: (all.y - (own?.y ?? 0)) / DeviceMotion.Gravity })
    })
    return () => subscription.remove()
  },
}
