/**
 * Runs one job at a time. All who call during a run share the next one, which works on the newest of their values: each
 * is given the result of the run that came after the call.
 */
export function latestOnly<Value, Result>(work: (value: Value) => Promise<Result>) {
  let newest: Value
  let running: Promise<void> | undefined
  let waiting: Promise<Result> | undefined

  const start = () => {
    waiting = undefined
    const job = work(newest)
    const end = () => {
      if (!waiting) running = undefined
    }
    running = job.then(end, end)
    return job
  }

  return (value: Value): Promise<Result> => {
    newest = value
    if (!running) return start()
    waiting ??= running.then(start)
    return waiting
  }
}
