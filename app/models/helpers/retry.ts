import { isUnanswered } from 'app/api/result'
import { retryWithBackoff } from 'app/utils/retry-with-backoff'
import { isAlive } from 'mobx-state-tree'
import type { Store } from './ask'

const running = new WeakMap<Store, Map<string, Promise<void>>>()

/**
 * For a store: retries in the background until `attempt` returns true, the user signs out or the store is gone. A call
 * while one of that name is running joins it. Usually
 * `if (!(await load())) void retry(self, 'friends', load)`.
 */
export function retry(store: Store, name: string, attempt: () => Promise<boolean>): Promise<void> {
  const { userStore } = store.rootStore
  const { session } = userStore
  const jobs = running.get(store) ?? new Map<string, Promise<void>>()
  running.set(store, jobs)
  const key = `${session} ${name}` // that of the last user may end only after its pause
  const known = jobs.get(key)
  if (known) return known

  // What was asked for after the sign-out has the new session, but nobody waits for it.
  const isOver = () => !isAlive(store) || userStore.session !== session || !userStore.id
  const job = retryWithBackoff(attempt, isOver).finally(() => {
    jobs.delete(key)
  })
  jobs.set(key, job)
  return job
}

/** Loads now and hands back the result. If no answer came, it is loaded again in the background until there is one. */
export async function loadUntilAnswered<R extends { kind: string }>(
  store: Store,
  name: string,
  load: () => Promise<R>,
): Promise<R> {
  const result = await load()
  if (isUnanswered(result)) void retry(store, name, async () => !isUnanswered(await load()))
  return result
}
