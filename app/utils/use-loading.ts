import { onReturn } from 'app/platform/lifecycle/app-return'
import { useEffect, useState } from 'react'
import { useEvent } from './use-event'

/** Undefined before the first request. */
export type LoadState = 'pending' | 'done' | 'error' | undefined

/**
 * The state of a list's request, and a function to send or retry it, for `ListState`. What has failed is sent again when
 * the network or the app returns.
 */
export function useLoading(request: () => Promise<{ kind: string }>) {
  const [state, setState] = useState<LoadState>()
  const load = useEvent(async () => {
    setState('pending')
    const result = await request()
    setState(result.kind === 'ok' || result.kind === 'stale' ? 'done' : 'error')
    return result
  })
  useEffect(() => (state === 'error' ? onReturn(() => void load()) : undefined), [state, load])
  return { state, load }
}
