import { useOpenSheets } from 'app/design-system/components/molecules/bottom-sheet'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { waitForNavAnim } from 'app/go-to'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { onForeground } from 'app/platform/lifecycle/app-state'
import { reaction } from 'mobx'
import { useEffect } from 'react'
import { createSearchQuestion, isChoosing } from './search-question'

/** Opening a profile pushes another home, with a second home screen: only the first one runs this. */
let homes = 0

/** Work to do once a signed-in user has reached the home screen. */
export const useArrival = () => {
  const stores = useStores()
  const { dismissAll } = useOpenSheets()
  useEffect(() => {
    const stop = homes++ === 0 ? arrive(stores, dismissAll) : undefined
    return () => {
      homes--
      stop?.()
    }
  }, [stores, dismissAll])
}

const arrive = (stores: RootStore, closeSheets: () => void) => {
  const { lfgStore, popupStore, userStore } = stores
  const askToJoinSearch = createSearchQuestion(stores, closeSheets)
  const checkSearch = async () => {
    const { kind } = await lfgStore.getCurrentLFGEvent()
    if (kind === 'ok') await askToJoinSearch()
  }
  void checkSearch()
  const popups = setTimeout(() => popupStore.setShouldCheckAfterLogin(), 2000)
  const stopAsking = onForeground(() => void checkSearch())
  const stopListening = reaction(
    () => lfgStore.invitedAt,
    () => void checkSearch(),
  )
  // The first request after a return often fails; a later one, also from another page, then loads the search. The pages
  // where "Accept" leads need no question.
  const stopWaiting = reaction(
    () => lfgStore.currentLFGEvent?.status === 'pending-role',
    (isAsked) => isAsked && !isChoosing() && void askToJoinSearch(),
  )
  const stopThanking = reaction(
    () => userStore.feedbackReceived,
    (isReceived) => isReceived && waitForNavAnim(() => thankForFeedback(stores)),
    { fireImmediately: true },
  )
  return () => {
    clearTimeout(popups)
    stopAsking()
    stopListening()
    stopWaiting()
    stopThanking()
  }
}

const thankForFeedback = ({ userStore }: RootStore) => {
  if (!userStore.feedbackReceived) return
  showGeneralAlert({
    titleTx: 'homeScreen.feedbackReceived',
    messageTx: 'homeScreen.feedbackThanks',
    buttons: [{ tx: 'common.close' }],
  })
  userStore.clearFeedbackReceived()
}
