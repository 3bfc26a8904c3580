interface Options {
  /** How long it must have been quiet, in milliseconds, for a call to run at once. A dropped call breaks the quiet too. */
  wait: number
  /** Run the last of the held calls when it has become quiet. */
  trailing?: boolean
  /** With `trailing`: while calls keep coming, run this long after the last run at the latest. */
  maxWait?: number
}

/** Runs the first call of a burst at once. The others are given its result. */
export const debounce = <Args extends unknown[], Result>(
  run: (...args: Args) => Result,
  { wait, trailing = false, maxWait = Number.POSITIVE_INFINITY }: Options,
) => {
  let lastCall = Number.NEGATIVE_INFINITY
  let lastRun = Number.NEGATIVE_INFINITY
  let held: Args | undefined
  let timer: ReturnType<typeof setTimeout> | undefined
  let result: Result

  const runNow = (args: Args) => {
    lastRun = performance.now()
    held = undefined
    result = run(...args)
  }

  return (...args: Args): Result => {
    const now = performance.now()
    const isDue = now - lastCall >= wait || now - lastRun >= maxWait
    lastCall = now
    if (isDue) runNow(args)
    else if (trailing) {
      held = args
      clearTimeout(timer)
      timer = setTimeout(() => held && runNow(held), Math.min(wait, lastRun + maxWait - now))
    }
    return result
  }
}
