/** How often a running app counts. What a timer is later than that, the app was suspended. */
const TICK_MILLIS = 1000

/** Counts the milliseconds in which the app runs: behind others a phone suspends it, with all its timers. */
export function startStopwatch() {
  let counted = 0
  let last = Date.now()
  const read = () => {
    const now = Date.now()
    counted += Math.min(now - last, 2 * TICK_MILLIS)
    last = now
    return counted
  }
  const timer = setInterval(read, TICK_MILLIS)
  return { read, stop: () => clearInterval(timer) }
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
