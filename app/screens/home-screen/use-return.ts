import { useFocusEffect } from '@react-navigation/native'
import { goToEventDetailsScreen, goToGameConnectAutoJoinScreen, waitForNavAnim } from 'app/go-to'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { IS_IOS } from 'app/platform/constants'
import { handleLink } from 'app/services/links'
import { useCallback } from 'react'

type Navigation = ScreenProps<'homeScreen'>['navigation']

/** Runs each time the home screen gains focus. */
export const useReturn = (navigation: Navigation) => {
  const stores = useStores()
  useFocusEffect(
    useCallback(() => {
      let isShown = true
      openTestEvent(navigation, stores)
      stores.contentStore.clearRecentActiveMedia()
      askAgain(stores)
      waitForNavAnim(() => isShown && openWhatWaits(navigation, stores))
      return () => {
        isShown = false
      }
    }, [navigation, stores]),
  )
}

/** An administrator selected an event before logging in as its test user. */
const openTestEvent = (navigation: Navigation, { adminStore }: RootStore) => {
  if (!adminStore.loggedInAsDifferentUser || !adminStore.shouldNavigateToTestEvent) return
  goToEventDetailsScreen(navigation, { eventId: adminStore.selectedTestEventId })
  adminStore.setShouldNavigateToEvent(false)
}

/** Users who accepted their leader's search while writing may have stayed on their page. */
const askAgain = ({ lfgStore }: RootStore) => {
  if (lfgStore.currentLFGEvent?.status === 'pending-role') lfgStore.setInvitedAt(Date.now())
}

const openWhatWaits = (navigation: Navigation, stores: RootStore) => {
  const { contentStore, gameVerificationStore, navigationStore } = stores
  const link = navigationStore.dynamicLinkUrl
  if (gameVerificationStore.newVerifiedGameIds.length) goToGameConnectAutoJoinScreen(navigation)
  else if (link) {
    navigationStore.clearDynamicLinkUrl()
    handleLink(link, navigation, stores)
  } else if (IS_IOS && contentStore.currentTile) navigation.navigate('homeContentScreen')
}
