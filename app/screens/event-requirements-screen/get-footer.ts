import { formatEventTime } from 'app/dates/event-times'
import type { TxKey } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'

export interface Footer {
  hasJoin?: boolean
  /** Shows the checkbox for the terms, which is required to join. */
  hasTerms?: boolean
  note?: { tx: TxKey; txOptions?: { date: string } }
}

type Entry = Pick<
  Event,
  | 'isTeamEvent'
  | 'eventJoinClosed'
  | 'hasUserJoined'
  | 'requirementsMet'
  | 'hasStarted'
  | 'start_timestamp'
  | 'join_closes_at'
> & { currentTeam: { teamFull: boolean } | null }

const closed = { note: { tx: 'eventEntryRequirements.registrationClosed' } } as const

const noteWithDate = (tx: TxKey, date?: Date | null): Footer =>
  date ? { note: { tx, txOptions: { date: formatEventTime(date, 'deadline') } } } : {}

/** The footer of the requirements page. Team events have no button to join here: users enter them with a team. */
export function getFooter(event: Entry): Footer {
  const { isTeamEvent, eventJoinClosed, hasUserJoined, requirementsMet, hasStarted } = event
  if (!isTeamEvent) {
    if (hasUserJoined) return {}
    return eventJoinClosed ? closed : { hasJoin: true, hasTerms: requirementsMet }
  }
  const isFull = event.currentTeam?.teamFull
  if (eventJoinClosed) return isFull ? {} : closed
  const { start_timestamp: start, join_closes_at: closes } = event
  if (!isFull) return noteWithDate('eventEntryRequirements.completeRequirementsJoinCreateTeamBy', closes ?? start)
  if (hasStarted) return {}
  return noteWithDate('eventEntryRequirements.makeChangesToTeam', closes && start && closes < start ? closes : start)
}
