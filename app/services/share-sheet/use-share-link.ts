import type { ShareObject } from 'app/api/records/share-object'
import { useStores } from 'app/models/root-store/root-store-context'
import { retryWithBackoff } from 'app/platform/lifecycle/retry-with-backoff'
import { useEffect, useState } from 'react'

/** The link of an object, once the server has made one; a failed request is retried. */
export function useShareLink(shareObject: ShareObject, isWanted: boolean) {
  const { navigationStore } = useStores()
  const [link, setLink] = useState<string | null>(null)
  useEffect(() => {
    let isShown = isWanted
    const ask = async () => {
      if (!isShown) return true
      const found = await navigationStore.getDynamicLinkForShareObject(shareObject)
      if (isShown) setLink(found)
      return Boolean(found)
    }
    const askUntilFound = async () => {
      if (!(await ask())) await retryWithBackoff(ask)
    }
    void askUntilFound()
    return () => {
      isShown = false
    }
  }, [shareObject, isWanted, navigationStore])
  return link
}
