import { tryAgain } from 'app/design-system/components/atoms/image/try-again'
import { useEffect, useState } from 'react'

/** Whether a player has failed, and a new key for the next one. It gets one when the network or the app returns, too. */
export function useAttempts() {
  const [{ attempt, hasFailed }, setState] = useState({ attempt: 0, hasFailed: false })
  const retry = () => setState({ attempt: attempt + 1, hasFailed: false })
  useEffect(() => (hasFailed ? tryAgain(retry) : undefined), [hasFailed])
  return { attempt, hasFailed, fail: () => setState({ attempt, hasFailed: true }), retry }
}
