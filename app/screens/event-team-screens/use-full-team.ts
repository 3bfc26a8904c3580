import type { Event } from 'app/models/event-store/event'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { useEffect, useState } from 'react'

/** Congratulates the user whose joining made the team full, so that it now takes part. */
export function useFullTeam(event: Event | undefined, teamId: string) {
  const [hasAccepted, setHasAccepted] = useState(false)
  const [isCheering, setIsCheering] = useState(false)
  const isOwnTeam = event?.currentTeam?.id === teamId

  useEffect(() => {
    if (!hasAccepted || !isOwnTeam || !event?.currentTeam?.teamFull) return
    trackHeapEvent({ name: 'event-full-team-created', payload: { event_id: event.id, event_team_id: teamId } })
    setIsCheering(true)
  }, [hasAccepted, isOwnTeam, event, teamId])

  return { isCheering, stopCheering: () => setIsCheering(false), setHasAccepted }
}
