import { useFocusEffect } from '@react-navigation/native'
import { useNewPosts } from 'app/components/use-new-posts'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { useCallback, useEffect } from 'react'
import { useGroup } from './use-group'

/** Loads the page, and keeps it fresh while others come, go and post. */
export function useGroupPage(groupId: string, navigation: { goBack(): void }) {
  const { groupStore } = useStores()
  const page = useScreenModel('Group', groupId)

  useFocusEffect(
    useCallback(() => {
      if (page.hasEnded) navigation.goBack()
    }, [page, navigation]),
  )
  useEffect(
    () =>
      onReturn(() => {
        void groupStore.getGroup(groupId)?.fetchDataForGroupScreen()
        if (!page.groupFeedPaginationInfo.hasFailed) void page.showNewPosts() // else its list tries again
      }),
    [groupStore, groupId, page],
  )
  useNewPosts('groupScreenNeedsRefresh', page.showNewPosts)
  return useGroup(groupId, { isOwnPage: true })
}
