import type { GameStore } from 'app/models/game-store/game-store'
import type { LFGStore } from 'app/models/lfg-store/lfg-store'
import { goToLFGStack } from 'app/navigators/go-to'
import { showGeneralAlert } from 'app/utils/alerts'
import { tellFailure } from 'app/utils/tell-failure'

/** The leader of the user's lobby has started matchmaking: join the search or leave the lobby. */
export const lfgLobbyMemberAlert = (lfgStore: LFGStore, gameStore: GameStore) => {
  const { lead_user, game_id, game_preferences } = lfgStore.currentLFGEvent ?? {}
  const options = gameStore.currentGamePreferences?.matchTypes
  showGeneralAlert({
    titleTx: 'homeScreen.leaderWantsToPlay',
    titleTxOptions: {
      leader: lead_user?.username ?? '',
      game: gameStore.games.find(({ id }) => id === game_id)?.name ?? '',
      matchTypes: (game_preferences?.matchTypes ?? []).flatMap((id) => options?.get(id)?.label ?? []).join(', '),
    },
    messageTx: 'homeScreen.joinOrLeave',
    buttons: [
      { tx: 'homeScreen.leaveLobby', onPress: () => void lfgStore.cancelCurrentLFGEvent().then(tellFailure) },
      { tx: 'common.accept', onPress: () => goToLFGStack() },
    ],
  })
}
