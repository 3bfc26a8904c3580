export const PROMISE_TIMEOUT_ERROR = 'PROMISE_TIMEOUT_ERROR'

/** Resolves to PROMISE_TIMEOUT_ERROR when the promise takes too long. */
export function promiseTimeout<T>(
  pending: Promise<T>,
  milliseconds: number,
): Promise<T | typeof PROMISE_TIMEOUT_ERROR> {
  let timer: ReturnType<typeof setTimeout>
  const timeUp = new Promise<typeof PROMISE_TIMEOUT_ERROR>((resolve) => {
    timer = setTimeout(resolve, milliseconds, PROMISE_TIMEOUT_ERROR)
  })
  return Promise.race([pending, timeUp]).finally(() => clearTimeout(timer))
}
