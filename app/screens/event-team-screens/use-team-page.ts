import { isNotFound } from 'app/api/result'
import { useLoadOnFocus } from 'app/components/use-load-on-focus'
import { useStores } from 'app/models/root-store/root-store-context'
import { useState } from 'react'

/** The team as the event knows it, loaded each time the page is shown. */
export function useTeamPage(eventId: string, teamId: string) {
  const { eventStore } = useStores()
  const [isFetched, setIsFetched] = useState(false)
  const [isRefreshing, setIsRefreshing] = useState(false)
  const findTeam = () => eventStore.getEvent(eventId)?.getTeamById(teamId)

  const { reload } = useLoadOnFocus(async () => {
    const fetchTeam = async () => {
      const result = await findTeam()?.fetchEventTeam()
      if (result && !isNotFound(result)) return result
      // Opened from a notification or a chat, or the user isn't in it any more.
      const found = eventStore.getEvent(eventId) ? undefined : await eventStore.fetchEvent(eventId)
      const event = eventStore.getEvent(eventId)
      if (!event) return found ?? { kind: 'ok' }
      const answers = await Promise.all([event.fetchEventTeamPendingInvites(), event.fetchCurrentTeam()])
      return answers.find(({ kind }) => kind !== 'ok' && kind !== 'not-found') ?? { kind: 'ok' }
    }
    const result = await fetchTeam()
    if (result.kind !== 'stale') setIsFetched(true)
    return result
  })
  const refresh = async () => {
    setIsRefreshing(true)
    await reload()
    setIsRefreshing(false)
  }
  return { event: eventStore.getEvent(eventId), team: findTeam(), isFetched, isRefreshing, reload, refresh }
}
