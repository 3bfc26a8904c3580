import type { Result } from 'app/api/result'
import type { Stale } from 'app/models/helpers/ask'
import { tellFailure } from 'app/utils/tell-failure'
import { useRef, useState } from 'react'

/** Says whether it went well. */
export type RunTeamTask = (task: () => Promise<Result | Stale>) => Promise<boolean>

/** Runs one request of a team's menus at a time, and tells if it fails. */
export function useTeamTask() {
  const isRunning = useRef(false)
  const [isBusy, setIsBusy] = useState(false)
  const run: RunTeamTask = async (task) => {
    if (isRunning.current) return false
    isRunning.current = true
    setIsBusy(true)
    const result = await task()
    isRunning.current = false
    setIsBusy(false)
    tellFailure(result)
    return result.kind === 'ok'
  }
  return { isBusy, run }
}
