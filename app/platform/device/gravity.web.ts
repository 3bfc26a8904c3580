import type { Gravity } from './gravity.types'

/** Browsers report the opposite sign. */
const STANDARD = -9.80665

export const { onGravity }: Gravity = {
  onGravity(listener) {
    let last = 0
    const report = ({ accelerationIncludingGravity: all, acceleration: own, timeStamp }: DeviceMotionEvent) => {
      if (!all || timeStamp - last < 100) return
      last = timeStamp
      listener({ x: ((all.x ?? 0) - (own?.x ?? 0)) / STANDARD, y: ((all.y ?? 0) - (own?.y ?? 0)) / STANDARD })
    }
    window.addEventListener('devicemotion', report)
    return () => window.removeEventListener('devicemotion', report)
  },
}
