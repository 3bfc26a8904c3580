import type { RootStore } from 'app/models/root-store/root-store'
import { goToLFGScreen } from 'app/navigators/go-to'
import { showGeneralAlert } from 'app/utils/alerts'
import { tellFailure } from 'app/utils/tell-failure'

interface Options {
  /** The search has ended, or another device has answered. */
  until: Promise<unknown>
  onAnswered(): void
  /** The page where they choose would open under an open sheet. */
  closeSheets(): void
}

/** The leader of the user's lobby has started matchmaking: join the search or leave the lobby. */
export const lfgLobbyMemberAlert = (
  { lfgStore, lobbyStore }: RootStore,
  { until, onAnswered, closeSheets }: Options,
) => {
  /** On phones the question outlives the search. */
  const isOver = () => !lfgStore.currentLFGEvent || lfgStore.isCancelled
  const leave = async () => {
    await lfgStore.refreshCurrentLFGEvent()
    if (isOver()) lfgStore.reportEnd()
    else tellFailure(await lfgStore.cancelCurrentLFGEvent()) // takes members out of the lobby
    onAnswered() // not before: who comes back to Home meanwhile would be asked again
  }
  const join = () => {
    onAnswered()
    if (isOver()) return lfgStore.reportEnd()
    closeSheets()
    goToLFGScreen()
  }
  showGeneralAlert({
    titleTx: 'homeScreen.leaderWantsToPlay',
    titleTxOptions: {
      leader: lobbyStore.leadUser?.username ?? '',
      game: lfgStore.currentLFGEvent?.game_id?.name ?? '',
      matchTypes: lfgStore.getMatchTypeText,
    },
    messageTx: 'homeScreen.joinOrLeave',
    until,
    buttons: [
      { tx: 'homeScreen.leaveLobby', onPress: () => void leave() },
      { tx: 'common.accept', onPress: join },
    ],
  })
}
