import { IS_IOS } from 'app/platform/constants'
import { useState } from 'react'

/**
 * For lists that also reload automatically: `isRefreshing` shows the loader at the top during any reload. On iPhones,
 * where it would shift the rows, only after a pull.
 */
export function usePullLoader<Result>(isLoading: boolean, load: () => Promise<Result>) {
  const [isPulled, setIsPulled] = useState(false)
  const refresh = async () => {
    setIsPulled(true)
    const result = await load()
    setIsPulled(false)
    return result
  }
  return { isRefreshing: isPulled || (!IS_IOS && isLoading), refresh }
}
