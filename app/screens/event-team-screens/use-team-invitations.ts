import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/analytics'
import { generalErrorAlert, showGeneralAlert } from 'app/utils/alerts'
import { getErrorMessage } from 'app/utils/error-message'
import { tellFailure } from 'app/utils/tell-failure'
import { useState } from 'react'

/** A team of the user's own stays from an attempt whose invitations failed: it only gets the name that was typed last. */
const foundTeam = async (event: Event, name: string) => {
  const { currentTeam: team } = event
  if (!team?.isLeader) return event.createEventTeam(name)
  return team.name === name ? { kind: 'ok' as const } : team.updateEventTeamName(name)
}

/** Founds the team if it is new, and invites friends. */
export function useTeamInvitations({ eventId, teamId, teamName = '' }: RouteParams['inviteTeamScreen']) {
  const { eventStore } = useStores()
  const [isBusy, setIsBusy] = useState(false)

  const found = async (event: Event) => {
    const result = await foundTeam(event, teamName)
    if (result.kind === 'ok') return true
    if (result.kind === 'stale') return false
    showGeneralAlert({ titleText: getErrorMessage(result) })
    void event.fetchCurrentTeam() // only the answer may have been lost
    return false
  }
  const invite = async ({ currentTeam: team }: Event, userIds: string[]) => {
    if (!userIds.length) return true
    const event_team_id = team?.id
    const result = await team?.inviteEventTeamUsers(userIds)
    if (result?.kind === 'ok') {
      trackHeapEvent({ name: 'event-team-invite-sent', payload: { event_id: eventId, event_team_id } })
      return true
    }
    if (result) tellFailure(result)
    else generalErrorAlert()
    return false
  }

  /** Whether all went well. */
  const submit = async (userIds: string[]) => {
    const event = eventStore.getEvent(eventId)
    if (!event) {
      generalErrorAlert()
      return false
    }
    setIsBusy(true)
    const isDone = (teamId ? true : await found(event)) && (await invite(event, userIds))
    setIsBusy(false)
    return isDone
  }
  return { isBusy, submit }
}
