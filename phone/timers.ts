/** The timers of one phone: they end with it, and exceptions in callbacks are reported to it. */
export function createTimers(fail: (error: unknown) => void) {
  const running = new Map<number, NodeJS.Timeout>()
  let last = 0
  let isOver = false

  const start =
    (repeats: boolean) =>
    (job: (...args: unknown[]) => void, delay?: number, ...args: unknown[]) => {
      const id = ++last
      const call = () => {
        if (!repeats) running.delete(id)
        try {
          job(...args)
        } catch (error) {
          fail(error)
        }
      }
      if (!isOver) running.set(id, repeats ? setInterval(call, delay) : setTimeout(call, delay))
      return id
    }
  const clear = (id: number) => {
    clearTimeout(running.get(id))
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
    stop() {
      isOver = true
      for (const id of running.keys()) clear(id)
    },
  }
}

export type Timers = ReturnType<typeof createTimers>
