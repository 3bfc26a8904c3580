import { useRef, useState } from 'react'
import { showFailure } from './show-failure'

/** The result of a store action; undefined where nothing was to be done. */
type Outcome = { kind: string; code?: string } | undefined

/** Resolves to whether the task succeeded. `onFailure` replaces the alert for failures. */
export type RunTask = <R extends Outcome>(
  task: () => Promise<R>,
  onFailure?: (result: Exclude<NonNullable<R>, { kind: 'stale' }>) => void,
) => Promise<boolean>

/**
 * Runs a button's request: ignores presses while it is pending, and alerts the user of a failure. A stale response
 * resolves to false without an alert. Check `navigation.isFocused()` before navigating: the user may have left.
 */
export function useTask() {
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)
  const run: RunTask = async (task, onFailure = showFailure) => {
    if (isRunning.current) return false
    isRunning.current = true
    setIsBusy(true)
    try {
      const result = await task()
      if (!result || result.kind === 'ok') return true
      if (result.kind !== 'stale') onFailure(result as Parameters<typeof onFailure>[0])
      return false
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }
  return { isBusy, run }
}
