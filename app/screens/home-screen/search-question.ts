import { getActiveRouteName } from 'app/go-to/navigation-state'
import { RootNavigation } from 'app/go-to/root-navigation'
import type { RootStore } from 'app/models/root-store/root-store'
import { when } from 'mobx'
import { lfgLobbyMemberAlert } from './lfg-lobby-member-alert'

const LONGEST_WAIT = 5000

/** Where "Accept" leads. */
const CHOOSING = ['LFG', 'lfgPreferencesScreen', 'valorantPreferencesScreen']
export const isChoosing = () => CHOOSING.includes(getActiveRouteName(RootNavigation.getRootState()) ?? '')

/**
 * Asks a member of a searching lobby to join, on each call until they have chosen what to play, except while they are
 * choosing. A message and a return to the app may call at the same time, which shows one question.
 */
export function createSearchQuestion(stores: RootStore, closeSheets: () => void) {
  const { gameStore, lfgStore, lobbyStore, userStore } = stores
  const isAsked = () => lfgStore.currentLFGEvent?.status === 'pending-role' && !lfgStore.cancelling
  let isOpen = false
  let answered: string | undefined

  return async () => {
    if (!isAsked()) return
    // The question names the leader, the game and its match types; after a start they may still be loading.
    const isKnown = () => lobbyStore.leadUser && gameStore.currentGamePreferences && lfgStore.currentLFGEvent?.game_id
    await when(() => !!isKnown(), { timeout: LONGEST_WAIT }).catch(() => {})
    if (!isAsked() || !lobbyStore.leadUser || lobbyStore.leadUser.user_id === userStore.id) return

    const search = lfgStore.currentLFGEvent?.id
    if (isOpen || (search === answered && isChoosing())) return
    isOpen = true
    const until = when(() => lfgStore.currentLFGEvent?.id !== search || !isAsked())
    const onAnswered = () => {
      isOpen = false
      answered = search
    }
    lfgLobbyMemberAlert(stores, { until, onAnswered, closeSheets })
    await until
    isOpen = false
  }
}
