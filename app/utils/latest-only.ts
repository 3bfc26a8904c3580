/** Runs one job at a time; of the values that arrive meanwhile only the newest is worked on next. */
export function latestOnly<Value>(work: (value: Value) => Promise<void>) {
  const waiting: Value[] = []
  let isWorking = false

  return async (value: Value) => {
    waiting.splice(0, 1, value)
    if (isWorking) return
    isWorking = true
    try {
      for (let next = waiting.pop(); next !== undefined; next = waiting.pop()) await work(next)
    } finally {
      isWorking = false
    }
  }
}
