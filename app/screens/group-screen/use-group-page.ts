import { isUnanswered } from 'app/api/result'
import { useLoad } from 'app/components/use-load'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/app-return'
import { useRetry } from 'app/utils/use-retry'
import { reaction } from 'mobx'
import { useEffect } from 'react'

/** Loads the page, and keeps it fresh while others come, go and post. */
export function useGroupPage(groupId: string) {
  const { groupStore, navigationStore } = useStores()
  const page = useScreenModel('Group', groupId)
  const load = () => groupStore.getUserGroup(groupId)
  const retry = useRetry(load, () => groupStore.groups.has(groupId))
  const { isGone, reloadQuietly } = useLoad(async () => {
    const result = await load()
    if (result.kind !== 'stale' && isUnanswered(result)) void retry()
    return result
  })

  useEffect(() => {
    const loadDetails = () => void groupStore.getGroup(groupId)?.fetchDataForGroupScreen()
    loadDetails()
    const stopListening = onReturn(loadDetails)
    const stopWatching = reaction(
      () => groupStore.groups.has(groupId),
      (isKnown) => {
        if (isKnown) loadDetails()
        else void reloadQuietly() // deleted, or the user was removed: the answer says so
      },
    )
    return () => {
      stopListening()
      stopWatching()
    }
  }, [groupStore, groupId, reloadQuietly])

  useEffect(
    () =>
      reaction(
        () => navigationStore.groupScreenNeedsRefresh,
        (isStale) => {
          if (!isStale) return
          queueMicrotask(() => navigationStore.setGroupScreenNeedsRefresh(false)) // every open page reloads
          void page.showNewPosts()
        },
        { fireImmediately: true },
      ),
    [navigationStore, page],
  )
  return { group: groupStore.getGroup(groupId), isGone }
}
