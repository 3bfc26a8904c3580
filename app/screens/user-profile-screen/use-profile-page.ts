import { useLoad } from 'app/components/use-load'
import { useNewPosts } from 'app/components/use-new-posts'
import { useScreenModel } from 'app/models/navigation-store/use-screen-model'
import { useStores } from 'app/models/root-store/root-store-context'
import { useTimer } from 'app/utils/use-timer'
import { reaction } from 'mobx'
import { isAlive } from 'mobx-state-tree'
import { useEffect, useState } from 'react'

/** How long the placeholder stays, to hide the first layout of header and tabs. */
const SETTLING_MILLIS = 250

/** Loads a user's page, and updates it after new posts and when the friendship begins or ends. */
export function useProfilePage(givenId?: string) {
  const { friendsStore, userStore } = useStores()
  const [userId] = useState(givenId || (userStore.id ?? ''))
  const page = useScreenModel('UserProfile', userId)
  const [isReady, setIsReady] = useState(false)
  const settling = useTimer()

  const { isGone, state, reload } = useLoad(async () => {
    const result = await page.getUserProfile()
    if (!isAlive(page)) return result
    if (page.userProfile) settling.start(() => setIsReady(true), SETTLING_MILLIS)
    void page.fetchProfileSecondary()
    return result
  })

  // Friends may see more, so the profile reloads. Watches only the friendship: each load of the page also loads the
  // friends, which changes their loading state.
  useEffect(
    () =>
      reaction(
        () => friendsStore.areFriends(userId),
        () => {
          void reload()
          void page.showNewActivities()
        },
      ),
    [friendsStore, userId, reload, page],
  )

  useNewPosts('userProfileNeedsRefresh', page, page.showNewActivities)

  return { page, isGone, hasFailed: !page.userProfile && state === 'error', isReady, reload }
}
