import { isThrottled } from 'app/platform/lifecycle/is-throttled'

/** How often a running app counts. What a timer is later than that, the app was suspended. */
const TICK_MILLIS = 1000

/** Counts the milliseconds in which the app runs: behind others a phone suspends it, with all its timers. */
export function startStopwatch() {
  let last = Date.now()
  let ran = 0
  let hasSlept = false
  const count = () => {
    const now = Date.now()
    if (now - last > 2 * TICK_MILLIS && !isThrottled()) {
      ran = 0
      hasSlept = true
    } else ran += Math.max(0, now - last) // the clock may be set back
    last = now
  }
  const timer = setInterval(count, TICK_MILLIS)
  return {
    /** Since the start, or the end of the last sleep, and whether there was one since the last reading. */
    read() {
      count()
      const reading = { ran, hasSlept }
      hasSlept = false
      return reading
    },
    stop: () => clearInterval(timer),
  }
}

/** Calls back once, as soon as no progress was reported for so long while the app ran. */
export function watchStandstill(milliseconds: number, onStandstill: () => void) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const stop = () => clearTimeout(timer)
  const progress = () => {
    stop()
    const due = Date.now() + milliseconds
    timer = setTimeout(() => (Date.now() > due + TICK_MILLIS ? progress() : onStandstill()), milliseconds)
  }
  progress()
  return { stop, progress }
}
