import { useFocusEffect } from '@react-navigation/native'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/app-return'
import { reaction } from 'mobx'
import { useCallback, useEffect } from 'react'
import { useGroup } from './use-group'

/** Loads the page, and keeps it fresh while others come, go and post. */
export function useGroupPage(groupId: string, navigation: { goBack(): void }) {
  const { groupStore, navigationStore } = useStores()
  const page = useScreenModel('Group', groupId)

  useFocusEffect(
    useCallback(() => {
      if (page.hasEnded) navigation.goBack()
    }, [page, navigation]),
  )
  useEffect(() => onReturn(() => void groupStore.getGroup(groupId)?.fetchDataForGroupScreen()), [groupStore, groupId])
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
  return useGroup(groupId, { isOwnPage: true })
}
