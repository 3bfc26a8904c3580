import { useState } from 'react'

/** Whether a player has failed, and a new key for the next one. */
export function useAttempts() {
  const [{ attempt, hasFailed }, setState] = useState({ attempt: 0, hasFailed: false })
  return {
    attempt,
    hasFailed,
    fail: () => setState({ attempt, hasFailed: true }),
    retry: () => setState({ attempt: attempt + 1, hasFailed: false }),
  }
}
