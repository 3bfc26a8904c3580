import { useFocusEffect } from '@react-navigation/native'
import { useLoad } from 'app/components/use-load'
import { useNewPosts } from 'app/components/use-new-posts'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { reaction } from 'mobx'
import { useCallback, useEffect, useState } from 'react'

/** How long the placeholder stays, to hide the first layout of header and tabs. */
const SETTLING_MILLIS = 1000

/** Loads the page, and keeps it fresh while the user joins, leaves, posts or comes back. */
export function useCommunityPage(communityId: string) {
  const { communityStore } = useStores()
  const page = useScreenModel('Community', communityId)
  const { loaded } = page
  const [isLoading, setIsLoading] = useState(true)
  const isFollower = communityStore.knowsUserCommunities
    ? communityStore.hasJoinedCommunity(communityId)
    : Boolean(page.community?.userRole)

  useFocusEffect(useCallback(() => trackHeapEvent('community-page-viewed'), []))
  const { isGone, state, reload } = useLoad(async () => {
    void page.fetchActionButtons()
    const result = await page.fetchCommunity()
    if (result.kind === 'ok') void page.fetchActionButtons()
    return result
  })

  useEffect(() => {
    if (!loaded) return
    const timer = setTimeout(() => setIsLoading(false), SETTLING_MILLIS)
    return () => clearTimeout(timer)
  }, [loaded])

  // Joining or leaving changes the user's role and permissions.
  useEffect(
    () =>
      reaction(
        () => communityStore.hasJoinedCommunity(communityId),
        () => {
          void page.fetchCommunity()
          void communityStore.fetchCommunityPermissions(communityId)
        },
      ),
    [communityStore, communityId, page],
  )

  useNewPosts('communityScreenNeedsRefresh', page, page.showNewMedia)

  const isMissing = !page.community
  return {
    page,
    isFollower,
    isGone,
    hasFailed: isMissing && state === 'error',
    isLoading: isMissing || isLoading,
    reload,
  }
}
