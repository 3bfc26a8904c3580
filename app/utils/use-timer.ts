import { useEffect, useState } from 'react'

/** A single timer, cleared on unmount. Starting it again replaces the pending one. */
export function useTimer() {
  const [timer] = useState(() => {
    let pending: ReturnType<typeof setTimeout> | undefined
    const stop = () => clearTimeout(pending)
    const start = (action: () => void, ms: number) => {
      stop()
      pending = setTimeout(action, ms)
    }
    return { start, stop }
  })
  useEffect(() => timer.stop, [timer])
  return timer
}
