import { isThrottled } from 'app/platform/lifecycle/is-throttled'

/** How often a running app ticks. If a timer is late by more than that, the app was suspended. */
const TICK_MILLIS = 1000

/** Measures how long the app has been running: in the background phones suspend it, with all its timers. */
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
    /** `ran` starts over after a suspension; `hasSlept` is true if there was one since the last reading. */
    read() {
      count()
      const reading = { ran, hasSlept }
      hasSlept = false
      return reading
    },
    stop: () => clearInterval(timer),
  }
}

/** Calls back once, after `milliseconds` without progress while the app was running. */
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
