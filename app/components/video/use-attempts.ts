import { tryAgain } from 'app/design-system/components/atoms/image/try-again'
import { useEffect, useState } from 'react'

/** Whether a player has failed, and a React key that replaces it on `retry`, or when the network or the app returns. */
export function useAttempts() {
  const [{ attempt, hasFailed }, setState] = useState({ attempt: 0, hasFailed: false })
  const retry = () => setState({ attempt: attempt + 1, hasFailed: false })
  useEffect(() => (hasFailed ? tryAgain(retry) : undefined), [hasFailed])
  return { attempt, hasFailed, fail: () => setState({ attempt, hasFailed: true }), retry }
}
