import { useFocusEffect } from '@react-navigation/native'
import { useNewPosts } from 'app/components/use-new-posts'
import { loadUntilAnswered } from 'app/models/helpers/retry'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { onReturn } from 'app/platform/lifecycle/app-return'
import { useCallback, useEffect } from 'react'
import { useGroup } from './use-group'

/** Loads the group's page and keeps it up to date. */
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
        // After a failure, the list retries, unless it is complete.
        const { hasFailed, isEndOfFeed } = page.groupFeedPaginationInfo
        if (!hasFailed || isEndOfFeed) void loadUntilAnswered(page, 'new posts', page.showNewPosts)
      }),
    [groupStore, groupId, page],
  )
  useNewPosts('groupScreenNeedsRefresh', page, page.showNewPosts)
  return useGroup(groupId, { isOwnPage: true })
}
