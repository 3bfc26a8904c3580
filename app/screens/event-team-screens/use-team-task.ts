import type { Result } from 'app/api/result'
import type { Stale } from 'app/models/helpers/ask'
import { tellFailure } from 'app/utils/tell-failure'
import { useRef } from 'react'

/** Runs one request of a menu at a time, tells if it fails, and says whether it went well. */
export function useTeamTask() {
  const isRunning = useRef(false)
  return async (task: () => Promise<Result | Stale>) => {
    if (isRunning.current) return false
    isRunning.current = true
    const result = await task()
    isRunning.current = false
    tellFailure(result)
    return result.kind === 'ok'
  }
}
