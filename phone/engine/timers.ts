interface Job {
  call: () => void
  due: number
  /** The pause of an interval. */
  every?: number
  timer?: NodeJS.Timeout
}

/** The timers of one phone: they end with it, and exceptions in callbacks are reported to it. */
export function createTimers(fail: (error: unknown) => void) {
  const running = new Map<number, Job>()
  let last = 0
  let isOver = false
  let slept = 0
  const now = () => Date.now() + slept

  const set = (id: number, job: Job, pause: number) => {
    const ring = () => {
      if (job.every === undefined) running.delete(id)
      else set(id, job, job.every)
      job.call()
    }
    job.due = now() + pause
    job.timer = setTimeout(ring, pause)
  }
  const start =
    (repeats: boolean) =>
    (task: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
      const id = ++last
      const call = () => {
        try {
          task(...args)
        } catch (error) {
          fail(error)
        }
      }
      const pause = Number(delay) || 0
      const job = { call, due: 0, every: repeats ? pause : undefined }
      if (isOver) return id
      running.set(id, job)
      set(id, job, pause)
      return id
    }
  const clear = (id: number) => {
    clearTimeout(running.get(id)?.timer)
    running.delete(id)
  }

  const after = start(false)
  return {
    after,
    globals: {
      setTimeout: after,
      setInterval: start(true),
      clearTimeout: clear,
      clearInterval: clear,
      requestAnimationFrame: (job: (time: number) => void) => after(() => job(performance.now()), 16),
      cancelAnimationFrame: clear,
    },
    /** The phone's clock. */
    now,
    /**
     * Simulates a suspended app: timers that were due meanwhile fire right afterwards, in order. With
     * `timersStandStill`, as on a locked Android phone, timers keep their remaining time instead.
     */
    sleep(milliseconds: number, timersStandStill = false) {
      slept += milliseconds
      if (timersStandStill) {
        for (const job of running.values()) job.due += milliseconds
        return
      }
      for (const [id, job] of [...running].sort(([, one], [, other]) => one.due - other.due)) {
        clearTimeout(job.timer)
        set(id, job, Math.max(0, job.due - now()))
      }
    },
    stop() {
      isOver = true
      for (const id of running.keys()) clear(id)
    },
  }
}

export type Timers = ReturnType<typeof createTimers>
