import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { waitForNavAnim } from 'app/navigators/go-to'
import { onForeground } from 'app/platform/app-state'
import { showGeneralAlert } from 'app/utils/alerts'
import { reaction, when } from 'mobx'
import { useEffect } from 'react'
import { lfgLobbyMemberAlert } from './lfg-lobby-member-alert'

const LONGEST_WAIT = 5000

/** Opening a profile pushes another home, with a second home screen: only the first one runs this. */
let homes = 0

/** Work to do once a signed-in user has reached the home screen. */
export const useArrival = () => {
  const stores = useStores()
  useEffect(() => {
    const stop = homes++ === 0 ? arrive(stores) : undefined
    return () => {
      homes--
      stop?.()
    }
  }, [stores])
}

const arrive = (stores: RootStore) => {
  const { popupStore, userStore } = stores
  void askToJoinSearch(stores)
  const popups = setTimeout(() => popupStore.setShouldCheckAfterLogin(), 2000)
  const stopAsking = onForeground(() => void askToJoinSearch(stores))
  const stopListening = reaction(
    () => stores.lfgStore.invitedAt,
    () => void askToJoinSearch(stores),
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
    stopThanking()
  }
}

const askToJoinSearch = async (stores: RootStore) => {
  const { gameStore, lfgStore, lobbyStore, userStore } = stores
  const result = await lfgStore.getCurrentLFGEvent()
  const isAsked = () => lfgStore.currentLFGEvent?.status === 'pending-role'
  if (result?.kind !== 'ok' || !isAsked()) return
  // The question names the leader, the game and its match types; after a start they may still be loading.
  const isKnown = () => lobbyStore.leadUser && gameStore.currentGamePreferences && lfgStore.currentLFGEvent?.game_id
  await when(() => !!isKnown(), { timeout: LONGEST_WAIT }).catch(() => {})
  if (isAsked() && lobbyStore.leadUser && lobbyStore.leadUser.user_id !== userStore.id) lfgLobbyMemberAlert(stores)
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
