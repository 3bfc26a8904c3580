import type { RootStore } from 'app/models/root-store/root-store'
import { goToLFGScreen } from 'app/navigators/go-to'
import { showGeneralAlert } from 'app/utils/alerts'
import { tellFailure } from 'app/utils/tell-failure'

/** The leader of the user's lobby has started matchmaking: join the search or leave the lobby. */
export const lfgLobbyMemberAlert = ({ lfgStore, lobbyStore }: RootStore, onAnswered: () => void) => {
  const leave = async () => {
    onAnswered()
    const result = await lfgStore.cancelCurrentLFGEvent() // takes members out of the lobby
    const isOver = !result || result.kind === 'not-found'
    tellFailure(isOver ? await lobbyStore.leaveLobby() : result)
  }
  showGeneralAlert({
    titleTx: 'homeScreen.leaderWantsToPlay',
    titleTxOptions: {
      leader: lobbyStore.leadUser?.username ?? '',
      game: lfgStore.currentLFGEvent?.game_id?.name ?? '',
      matchTypes: lfgStore.getMatchTypeText,
    },
    messageTx: 'homeScreen.joinOrLeave',
    buttons: [
      { tx: 'homeScreen.leaveLobby', onPress: () => void leave() },
      {
        tx: 'common.accept',
        onPress() {
          onAnswered()
          goToLFGScreen()
        },
      },
    ],
  })
}
