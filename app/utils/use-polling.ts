import { useEffect } from 'react'
import { useStableCallback } from './use-stable-callback'

/** While active, calls at once and then at every interval. */
export function usePolling(load: () => unknown, interval: number, isActive: boolean) {
  const poll = useStableCallback(() => void load())
  useEffect(() => {
    if (!isActive) return
    poll()
    const timer = setInterval(poll, interval)
    return () => clearInterval(timer)
  }, [poll, interval, isActive])
}
