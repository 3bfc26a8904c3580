import { TOTAL_NAVIGATION_BAR_HEIGHT } from 'app/design-system/components/molecules/navigation-bar/constants'
import type { UserStore } from 'app/models/user-store/user-store'
import type { InAppNotificationOptions, WithInAppNotification } from 'app/services/in-app-notification'
import { when } from 'mobx'

/** An upload can take minutes: its banner must not cover the way back. */
const belowBar = { marginTop: TOTAL_NAVIGATION_BAR_HEIGHT }

/** Shows an upload's progress in a banner, which disappears when the user signs out. */
export function openBanner(userStore: UserStore, { showInAppNotification }: WithInAppNotification) {
  const { session } = userStore
  const isSignedOut = () => userStore.session !== session
  let last: InAppNotificationOptions | undefined
  const end = when(isSignedOut, () => last && showInAppNotification({ ...last, autoHide: 0.1 }))
  return {
    end,
    showInAppNotification(banner: InAppNotificationOptions) {
      if (isSignedOut()) return
      last = { ...banner, style: belowBar }
      showInAppNotification(last)
    },
  }
}
