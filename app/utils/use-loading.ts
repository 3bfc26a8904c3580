import { onReturn } from 'app/platform/lifecycle/app-return'
import { useEffect, useRef, useState } from 'react'
import { useStableCallback } from './use-stable-callback'

/** Undefined before the first request. */
export type LoadState = 'pending' | 'done' | 'error' | undefined

const isLoaded = ({ kind }: { kind: string }) => kind === 'ok' || kind === 'stale'

/**
 * The state of a list's request, and a function to send or retry it, for `ListState`. A failed request is repeated when
 * the network or the app returns.
 */
export function useLoading(request: () => Promise<{ kind: string }>) {
  const [state, setState] = useState<LoadState>()
  const latest = useRef(0)
  /** The request pending at the last return: its connection may be lost already, so its failure is retried at once. */
  const interrupted = useRef(0)
  const load = useStableCallback(async () => {
    const number = ++latest.current
    setState('pending')
    const result = await request()
    if (number !== latest.current) return result
    setState(isLoaded(result) ? 'done' : 'error')
    if (!isLoaded(result) && number === interrupted.current) void load()
    return result
  })
  const retry = useStableCallback(() => {
    if (state === 'error') void load()
    else interrupted.current = latest.current
  })
  useEffect(() => onReturn(retry), [retry])
  return { state, load }
}
