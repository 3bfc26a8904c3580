import type { EventRecord } from 'app/api/records/events'
import { commentsFor } from '../world/comments'
import { engagementOf } from '../world/engagement'
import { participants, requirementsFor, savers } from '../world/event-entries'
import { isFull, teamOf } from '../world/event-teams'
import { finalizedAt, hasEnded, hasStarted, isJoinClosed, type StoredEvent } from '../world/events'
import type { Person } from '../world/people'
import type { World } from '../world/world'
import { commentRecord } from './comment-record'
import { awaitsClaim, rewardRecords } from './event-reward-record'
import { howToWinRecords, structureRecords } from './event-structure-record'

function getState(event: StoredEvent) {
  if (!hasStarted(event)) return 'upcoming'
  if (!hasEnded(event)) return 'ongoing'
  return finalizedAt(event) > Date.now() ? 'ended' : 'completed'
}

/** The comment with the most applause; no replies. */
function getTopComment(world: World, event: string, me: Person) {
  const written = commentsFor(world, me.id, 'event', event).filter((one) => !one.archived && !one.parent_comment_id)
  const records = written.map((comment) => commentRecord(world, comment, me))
  return records.sort((one, other) => other.totalApplause - one.totalApplause)[0] ?? null
}

/** An event as one person sees it. Lists need all fields, too: the app treats missing ones as deleted. */
export function eventRecord(world: World, event: StoredEvent, me: Person): EventRecord {
  const { id } = event
  const eventState = getState(event)
  const isFinal = eventState === 'completed'
  const team = teamOf(world, id, me.id)
  const structures = structureRecords(world, event, me.id, { places: 0 })
  return {
    ...event,
    eventState,
    eventJoinClosed: isJoinClosed(event),
    results_state: isFinal ? 'finalized' : null,
    finalized_at: isFinal ? new Date(finalizedAt(event)).toISOString() : '',
    hasUserJoined: participants.has(world, id, me.id),
    pendingFullTeam: team !== undefined && !isFull(team),
    hasUserSaved: savers.has(world, id, me.id),
    requirements: requirementsFor(world, event, me.id),
    structures,
    rewards: rewardRecords(world, event, me.id, structures),
    hasRewardsRequiringAction: awaitsClaim(world, event, me.id),
    howToWin: howToWinRecords(world, event),
    engagementData: engagementOf(world, 'event', id, me),
    topComment: getTopComment(world, id, me),
  }
}
