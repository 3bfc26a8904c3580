import { useIsFocused } from '@react-navigation/native'
import { useTask } from 'app/dialogs/use-task'
import { goToLFGScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import type { ScreenProps } from 'app/navigators/routes'
import { useEffect, useState } from 'react'

/**
 * The preferences being edited, for an observer. Members of a lobby save their share of its search and then wait for
 * the others; everybody else saves the game's preferences.
 */
export function usePreferenceDraft(navigation: ScreenProps<'lfgPreferencesScreen'>['navigation']) {
  const { gameStore, lfgStore, lobbyStore } = useStores()
  const isLeader = !lobbyStore.lobby || lobbyStore.isLobbyLeader
  const { isBusy: isSaving, run } = useTask()
  const draft = gameStore.draftGamePreferences

  useEffect(() => {
    const { game_id, game_preferences } = lfgStore.currentLFGEvent ?? {}
    if (!isLeader && game_id) gameStore.setCurrentGame(game_id.id, game_preferences?.matchTypes[0])
  }, [])

  // If the leader ends the search, the page closes, and `SearchNews` reports it.
  const [searchId] = useState(isLeader ? undefined : lfgStore.currentLFGEvent?.id)
  const isOver = !!searchId && (lfgStore.currentLFGEvent?.id !== searchId || lfgStore.isCancelled)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (isOver && isFocused) navigation.goBack()
  }, [isOver, isFocused, navigation])

  const save = async () => {
    const eventId = lfgStore.currentLFGEvent?.id ?? ''
    const isSaved = await run(() =>
      isLeader ? gameStore.saveDraftGamePreferences() : gameStore.saveMemberGamePreferences(eventId),
    )
    if (!isSaved || !navigation.isFocused()) return // failed, or the user has left the page
    if (isLeader) navigation.goBack()
    else goToLFGScreen(navigation, 'waitingForOthersScreen')
  }
  const maySave = !!draft?.filledOut && !isSaving && (isLeader || !!lfgStore.currentLFGEvent)
  return { draft, isLeader, isSaving, save: maySave ? () => void save() : undefined }
}
