interface Options {
  /** Milliseconds without calls before one runs immediately again. Dropped calls count too. */
  wait: number
  /** Also run the last dropped call, once `wait` has passed without another. */
  trailing?: boolean
  /** With `trailing`: the longest time between two runs during continuous calls. */
  maxWait?: number
}

/** Runs the first call of a burst immediately. The others get its result. */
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
