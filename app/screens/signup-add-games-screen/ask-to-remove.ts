import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import type { Game } from 'app/models/game-store/game'
import type { GameStore } from 'app/models/game-store/game-store'

async function remove({ id, platforms }: Game, gameStore: GameStore) {
  if (gameStore.pendingVerifiedGameArray.includes(id))
    return showFailure(await gameStore.removeUserGameVerifications(id))
  const connected = gameStore.userGames.find(({ game_id }) => game_id?.id === id)?.platforms ?? []
  const connectedIds = connected.flatMap(({ platform }) => platform?.id ?? [])
  for (const platform of connectedIds.length ? connectedIds : (platforms?.slice(0, 1) ?? []))
    showFailure(await gameStore.removeUserGame(id, platform))
}

/** Removes a game, after confirmation, from all platforms on which the user has connected it. */
export const askToRemove = (game: Game, gameStore: GameStore, work: (task: () => Promise<unknown>) => Promise<void>) =>
  showGeneralAlert({
    titleTx: 'signupAddGamesScreen.removeGameConfirmation',
    titleTxOptions: { gameName: game.name },
    messageTx: 'signupAddGamesScreen.reverifyGame',
    buttons: [
      { tx: 'common.cancel', style: 'cancel' },
      { tx: 'common.remove', style: 'destructive', onPress: () => void work(() => remove(game, gameStore)) },
    ],
  })
