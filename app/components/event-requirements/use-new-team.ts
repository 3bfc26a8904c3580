import { useIsFocused } from '@react-navigation/native'
import { useStores } from 'app/models/root-store/root-store-context'
import { goToViewTeamScreen } from 'app/navigators/go-to'
import { generalErrorAlert } from 'app/utils/alerts'
import { useEffect } from 'react'

/** The callback that says so to the page from which a team was founded. */
export const TEAM_CREATED = 'event_team_created'

/** Whoever has just founded a team goes on to it. Pages of other events below this one must not react. */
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
