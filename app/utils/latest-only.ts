/**
 * Runs one job at a time. Calls during a run are merged into the next one, which uses the newest value; each caller
 * gets the result of the run that followed its call.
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
