import { isUnanswered } from 'app/api/result'
import { useStores } from 'app/models/root-store/root-store-context'
import { upperFirst } from 'app/utils/text'
import { useRetry } from 'app/utils/use-retry'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { reaction } from 'mobx'
import { useEffect, useRef } from 'react'

type Flag = 'userProfileNeedsRefresh' | 'communityScreenNeedsRefresh' | 'groupScreenNeedsRefresh'

/** Calls `load` after the user has posted, on each open page of one kind, and again until the server responds. */
export function useNewPosts(flag: Flag, load: () => Promise<{ kind: string } | undefined>) {
  const { navigationStore } = useStores()
  const isAnswered = useRef(true)
  const show = useStableCallback(async () => {
    const result = await load()
    isAnswered.current = !result || !isUnanswered(result)
  })
  const retry = useRetry(show, () => isAnswered.current)
  const setter = `set${upperFirst(flag) as Capitalize<Flag>}` as const
  useEffect(
    () =>
      reaction(
        () => navigationStore[flag],
        (isStale) => {
          if (!isStale) return
          queueMicrotask(() => navigationStore[setter](false)) // once every page has been notified
          void show().then(retry)
        },
        { fireImmediately: true },
      ),
    [navigationStore, flag, setter, show, retry],
  )
}
