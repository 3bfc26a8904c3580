import { useRef, useState } from 'react'
import { tellFailure } from './tell-failure'

/** The result of a store action; undefined where nothing was to be done. */
type Outcome = { kind: string; code?: string } | undefined

/** Resolves to whether it went well. `onFailure` tells a failure in another place than an alert. */
export type RunTask = <R extends Outcome>(
  task: () => Promise<R>,
  onFailure?: (result: Exclude<NonNullable<R>, { kind: 'stale' }>) => void,
) => Promise<boolean>

/**
 * What a button sends: busy until the answer is there, further presses do nothing meanwhile, and a failure is told. A
 * stale answer is neither success nor failure. Ask `navigation.isFocused()` before going on: the page may be left by then.
 */
export function useTask() {
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)
  const run: RunTask = async (task, onFailure = tellFailure) => {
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
