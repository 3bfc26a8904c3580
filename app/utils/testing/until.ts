import { performance } from 'node:perf_hooks'
import { setTimeout as reallyWait } from 'node:timers/promises'

/** Shorter than the test's own timeout, so that the error says which condition was never met. */
const PATIENCE = 15_000

/** Polls until the condition holds; works with fake timers too. */
export async function until(isTrue: () => boolean | Promise<boolean>) {
  for (const start = performance.now(); !(await isTrue()); ) {
    if (performance.now() - start > PATIENCE) throw new Error(`Waited too long for ${isTrue}`)
    await reallyWait(10)
  }
}
