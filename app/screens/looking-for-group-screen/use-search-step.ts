import { showFailure } from 'app/dialogs/show-failure'
import { useTask } from 'app/dialogs/use-task'
import { goToLFGScreen } from 'app/go-to'
import { push } from 'app/go-to/steps'
import type { TxKey } from 'app/i18n/translate'
import type { RootStore } from 'app/models/root-store/root-store'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'

/** The page's button. Without `press` it is disabled, and the note says why. */
export interface SearchStep {
  tx: TxKey
  noteTx?: TxKey
  isBusy?: boolean
  press?: () => void
}

/** For an observer: what the user can do next. */
export function useSearchStep(navigation: ScreenProps<'LFG'>['navigation'], showLfg: () => void) {
  const stores = useStores()
  const { gameStore, lfgStore, lobbyStore } = stores
  const { isBusy, run } = useTask()
  const status = lfgStore.currentLFGEvent?.status ?? 'accepted'
  const isSearching = status !== 'accepted' && !lfgStore.isCancelled
  const isMember = !!lobbyStore.lobby && !lobbyStore.isLobbyLeader

  const openPreferences = () =>
    push(
      navigation,
      gameStore.currentGamePreferences?.characters ? 'valorantPreferencesScreen' : 'lfgPreferencesScreen',
    )
  const openWaiting = () => goToLFGScreen(navigation, 'waitingForOthersScreen')
  const search = async () => {
    await run(lfgStore.createLFGEvent, (result) =>
      showFailure(result, {
        LFG_GAME_NOT_CONNECTED: 'lookingForGroupScreen.selectGameWarning',
        forbidden: 'lookingForGroupScreen.leaderStarts',
      }),
    )
    if (lfgStore.currentLFGEvent?.status === 'waiting-lobby-roles' && navigation.isFocused()) openWaiting()
  }

  const getStep = (): SearchStep => {
    if (status === 'pending-role')
      return {
        tx: 'lookingForGroupScreen.setYourPreferences',
        noteTx: 'lookingForGroupScreen.setRoles',
        press: openPreferences,
      }
    if (status === 'waiting-lobby-roles') return { tx: 'waitForOthers.title', press: openWaiting }
    if (isSearching) return { tx: 'lfgAssemblyScreen.findingPlayers', press: showLfg }
    return { isBusy, ...getStart(stores, () => void search()) }
  }
  const changePreferences = isSearching || isMember ? undefined : openPreferences
  return { ...getStep(), isFixed: isSearching, changePreferences }
}

function getStart({ gameStore, lobbyStore }: RootStore, press: () => void): SearchStep {
  const { currentGame, currentGamePreferences } = gameStore
  const isLobby = lobbyStore.lobbySize > 1
  const tx = isLobby ? 'lookingForGroupScreen.queueAsLobby' : 'lookingForGroupScreen.findPlayers'
  if (lobbyStore.lobby && !lobbyStore.isLobbyLeader) return { tx, noteTx: 'lookingForGroupScreen.leaderStarts' }
  if (!currentGame) return { tx, noteTx: 'lookingForGroupScreen.mustSelectGame' }
  if (!currentGamePreferences) return { tx }
  if (!currentGamePreferences.filledOut) return { tx, noteTx: 'lookingForGroupScreen.mustSetPreferences' }
  return { tx, noteTx: isLobby ? 'lookingForGroupScreen.selectGameWarning' : undefined, press }
}
