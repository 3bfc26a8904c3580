import { isNotFound, type Result } from 'app/api/result'
import { useEventClock } from 'app/components/use-event-clock'
import { useLoad } from 'app/components/use-load'
import type { EventStore } from 'app/models/event-store/event-store'
import type { Stale } from 'app/models/helpers/call-api'
import { useStores } from 'app/models/root-store/root-store-context'
import { useState } from 'react'

async function fetchTeam(eventStore: EventStore, eventId: string, teamId: string): Promise<Result | Stale> {
  const result = await eventStore.getEvent(eventId)?.getTeamById(teamId)?.fetchEventTeam()
  if (result && result.kind !== 'ok' && !isNotFound(result)) return result
  const known = eventStore.getEvent(eventId)
  const isKnownAsOwn = known?.currentTeam?.id === teamId
  if (result?.kind === 'ok' && known?.getTeamById(teamId)?.isOnTeam === isKnownAsOwn) return result

  // The page was opened from a notification or a chat, or the user has joined or left the team without the app knowing.
  const found: Result | Stale = known ? { kind: 'ok' } : await eventStore.fetchEvent(eventId)
  const event = eventStore.getEvent(eventId)
  return event ? event.fetchOwnTeams() : found
}

/** The team as the event knows it, loaded each time the page is shown. */
export function useTeamPage(eventId: string, teamId: string) {
  const { eventStore } = useStores()
  const event = eventStore.getEvent(eventId)
  const team = event?.getTeamById(teamId)
  const [wasKnown, setWasKnown] = useState(false)
  if (team && !wasKnown) setWasKnown(true)

  const { state, ...page } = useLoad(() => fetchTeam(eventStore, eventId, teamId))
  useEventClock(event, page.reload) // when joining closes or the event starts, teams lock and invitations expire
  return { ...page, event, team, isGone: !team && (wasKnown || state === 'done'), isFetched: state !== 'pending' }
}
