import { CS2_GAME_ID } from 'app/config/build-config'
import { showGeneralAlert } from 'app/dialogs/alerts'
import { showFailure } from 'app/dialogs/show-failure'
import { show } from 'app/go-to/steps'
import type { Game } from 'app/models/game-store/game'
import {
  getRSOTokens,
  getSteamIdWithOpenID,
  start2KAccountAuth,
} from 'app/models/game-verification-store/outside-sign-ons'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'

type Navigation = ScreenProps<'addGamesScreen'>['navigation']

/** The sign-in proves the account. The form opens only if the platform or the game has further questions. */
async function signInToSteam(
  { gameStore, gameVerificationStore, userStore }: RootStore,
  game: string,
  platform: string,
  askQuestions: () => void,
) {
  const { session } = userStore
  const gamerTag = await getSteamIdWithOpenID(gameVerificationStore.beginSignOn())
  if (!gamerTag || userStore.session !== session) return // the account isn't the next user's
  gameStore.setCurrentGameVerification({ game, platform, gamerTag })
  if (gameStore.currentGameVerification?.questions.length) return askQuestions()
  const result = await gameStore.saveGameVerification()
  if (result.kind !== 'ok') return showFailure(result)
  if (result.status === 'PENDING' && result.message)
    showGeneralAlert({
      titleTx: 'gameVerificationScreen.verificationPending',
      messageText: result.message,
      buttons: [{ text: 'OK' }],
    })
}

async function signInToRiot({ gameStore, gameVerificationStore, userStore }: RootStore, game: string, source: string) {
  const { session } = userStore
  // Should the result come as a link instead, it is for this game.
  gameVerificationStore.setGameConnectSource(source)
  gameVerificationStore.setCurrentGameID(game)
  const tokens = await getRSOTokens(gameVerificationStore.beginSignOn())
  if (!tokens || userStore.session !== session) return
  // Android delivers the result as a link too, which may have been faster.
  if (gameVerificationStore.verifiedToken === tokens.access_token) return gameStore.getUserGames()
  gameVerificationStore.setCurrentGameID('')
  gameStore.setGameConnectSource(source)
  const result = await gameStore.verifyRiotGame(tokens.access_token, game)
  showFailure(result, { conflict: 'cs2VerificationScreen.conflictErrorText' })
}

/** Starts the kind of connection that a game needs. `work` covers the page meanwhile. */
export function useGameConnection(
  navigation: Navigation,
  source: string,
  work: (task: () => Promise<unknown>) => Promise<void>,
) {
  const stores = useStores()
  const { gameConnectStore, gameStore, gameVerificationStore } = stores

  const openForm = () => show(navigation, 'gameVerificationScreen', undefined)

  return async ({ id }: Game, platform?: string) => {
    if (id === CS2_GAME_ID) {
      gameVerificationStore.setGameConnectSource(source)
      return show(navigation, 'cs2VerificationScreen', undefined)
    }
    gameStore.setCurrentGameVerification({ game: id, platform })
    if (platform === 'steam-platform-id') return work(() => signInToSteam(stores, id, platform, openForm))
    if (platform === 'riot-platform-id') return work(() => signInToRiot(stores, id, source))
    if (id === 'pga-tour-2k23-id') {
      gameConnectStore.setGameConnectSource(source)
      return work(start2KAccountAuth)
    }
    openForm()
  }
}
