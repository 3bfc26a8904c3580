import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { useEffect, useState } from 'react'

/** What couldn't be sent after its own page was left: this page begins with it. */
export function useUnsentPost({ post, groupId, shareObject }: NonNullable<RouteParams['createPostScreen']>) {
  const { mediaStore } = useStores()
  const [unsent] = useState(() => (shareObject ? undefined : mediaStore.findUnsentPost(post?.id, groupId)))
  useEffect(() => {
    if (unsent) mediaStore.holdUnsentPost(unsent)
  }, [])
  return unsent
}
