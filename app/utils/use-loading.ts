import { useState } from 'react'
import { useEvent } from './use-event'

/** Nothing before the first request. */
export type LoadState = 'pending' | 'done' | 'error' | undefined

/** How far a request for a list is, and the way to send it (again): what `ListState` needs to know. */
export function useLoading(request: () => Promise<{ kind: string }>) {
  const [state, setState] = useState<LoadState>()
  const load = useEvent(async () => {
    setState('pending')
    const { kind } = await request()
    if (kind !== 'stale') setState(kind === 'ok' ? 'done' : 'error')
  })
  return { state, load }
}
