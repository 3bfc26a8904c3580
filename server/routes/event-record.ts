import type { EventRecord } from 'app/api/records/events'
import { engagementOf } from '../world/engagement'
import { participants, requirementsFor, savers } from '../world/event-entries'
import { finalizedAt, hasEnded, hasStarted, isJoinClosed, type StoredEvent } from '../world/events'
import type { Person } from '../world/people'
import type { World } from '../world/world'

function getState(event: StoredEvent) {
  if (!hasStarted(event)) return 'upcoming'
  if (!hasEnded(event)) return 'ongoing'
  return finalizedAt(event) > Date.now() ? 'ended' : 'completed'
}

/** An event as one person sees it. Lists hold it whole, too: the app takes what is missing as deleted. */
export function eventRecord(world: World, event: StoredEvent, me: Person): EventRecord {
  const { id } = event
  const eventState = getState(event)
  const isFinal = eventState === 'completed'
  return {
    ...event,
    eventState,
    eventJoinClosed: isJoinClosed(event),
    results_state: isFinal ? 'finalized' : null,
    finalized_at: isFinal ? new Date(finalizedAt(event)).toISOString() : '',
    hasUserJoined: participants.has(world, id, me.id),
    hasUserSaved: savers.has(world, id, me.id),
    requirements: requirementsFor(world, event, me.id),
    engagementData: engagementOf(world, 'event', id, me),
  }
}
