import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { goToLFGScreen } from 'app/go-to'
import type { RootStore } from 'app/models/root-store/root-store'

interface Options {
  /** Resolves when the search has ended or another device has answered. */
  until: Promise<unknown>
  onAnswered(): void
  /** Called on accepting, since the next page would open beneath an open sheet. */
  closeSheets(): void
}

/** The leader of the user's lobby has started matchmaking: join the search or leave the lobby. */
export const lfgLobbyMemberAlert = (
  { lfgStore, lobbyStore }: RootStore,
  { until, onAnswered, closeSheets }: Options,
) => {
  /** On phones, the alert stays open after the search has ended. */
  const isOver = () => !lfgStore.currentLFGEvent || lfgStore.isCancelled
  const leave = async () => {
    await lfgStore.refreshCurrentLFGEvent()
    if (isOver()) lfgStore.reportEnd()
    else showFailure(await lfgStore.cancelCurrentLFGEvent()) // takes members out of the lobby
    onAnswered() // not earlier: a return to Home in the meantime would ask again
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
