import { generalErrorAlert, showGeneralAlert } from 'app/dialogs/alerts'
import { getErrorMessage } from 'app/dialogs/error-message'
import { useTask } from 'app/dialogs/use-task'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import type { RouteParams } from 'app/navigators/routes'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'

/** Creates the team. One left from an attempt whose invitations failed is only renamed, if its name has changed. */
const foundTeam = async (event: Event, name: string) => {
  const { currentTeam: team } = event
  if (!team?.isLeader) return event.createEventTeam(name)
  return team.name === name ? { kind: 'ok' as const } : team.updateEventTeamName(name)
}

/** Founds the team if it is new, and invites friends. */
export function useTeamInvitations({ eventId, teamId, teamName = '' }: RouteParams['inviteTeamScreen']) {
  const { eventStore } = useStores()
  const { isBusy, run } = useTask()

  const found = (event: Event) =>
    run(
      () => foundTeam(event, teamName),
      (result) => {
        showGeneralAlert({ titleText: getErrorMessage(result) })
        void event.fetchCurrentTeam() // the team may exist: only the response may have been lost
      },
    )
  const invite = ({ currentTeam: team }: Event, userIds: string[]) =>
    run(async () => {
      if (!team) return { kind: 'not-found' }
      const result = await team.inviteEventTeamUsers(userIds)
      if (result.kind === 'ok')
        trackHeapEvent({ name: 'event-team-invite-sent', payload: { event_id: eventId, event_team_id: team.id } })
      return result
    })

  /** Returns whether everything succeeded. */
  const submit = async (userIds: string[]) => {
    const event = eventStore.getEvent(eventId)
    if (event) return (Boolean(teamId) || (await found(event))) && (!userIds.length || (await invite(event, userIds)))
    generalErrorAlert()
    return false
  }
  return { isBusy, submit }
}
