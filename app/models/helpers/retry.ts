import { isUnanswered } from 'app/api/result'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { isAlive } from 'mobx-state-tree'
import type { Store } from './call-api'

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
  const key = `${session} ${name}` // the previous user's job may still be in a pause
  const known = jobs.get(key)
  if (known) return known

  // A job that starts after a sign-out has the new session, but no user needs it.
  const isOver = () => !isAlive(store) || userStore.session !== session || !userStore.id
  const job = retryWithBackoff(attempt, isOver).finally(() => {
    jobs.delete(key)
  })
  jobs.set(key, job)
  return job
}

/** Loads now, and returns the result. Without a response, retries in the background until there is one. */
export async function loadUntilAnswered<R extends { kind: string }>(
  store: Store,
  name: string,
  load: () => Promise<R>,
): Promise<R> {
  const result = await load()
  if (isUnanswered(result)) void retry(store, name, async () => !isUnanswered(await load()))
  return result
}
