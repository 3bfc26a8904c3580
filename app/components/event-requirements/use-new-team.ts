import { useIsFocused } from '@react-navigation/native'
import { generalErrorAlert } from 'app/dialogs/alerts'
import { goToViewTeamScreen } from 'app/go-to'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect } from 'react'

/** Id of the callback that tells the previous page that the user has created a team. */
export const TEAM_CREATED = 'event_team_created'

/** Opens the team that the user has just created. Only the focused page does: those below may show other events. */
export function useNewTeam(eventId: string) {
  const { callbackStore, eventStore } = useStores()
  const isCreated = callbackStore.checkCallback(TEAM_CREATED)
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!isCreated || !isFocused) return
    const openTeam = async () => {
      const event = eventStore.getEvent(eventId)
      await event?.fetchCurrentTeam()
      if (event?.currentTeam) goToViewTeamScreen(null, { eventId, teamId: event.currentTeam.id })
      else generalErrorAlert()
    }
    void openTeam()
    callbackStore.clearCallback(TEAM_CREATED)
  }, [isCreated, isFocused, eventId, callbackStore, eventStore])
}
