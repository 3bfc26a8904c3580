import { participants, savers } from './event-entries'
import { type EventTurn, eventNews } from './event-news'
import { updateRewards } from './event-rewards'
import { events, maySee, type StoredEvent } from './events'
import { notify } from './notifications'
import { people } from './people'
import { sessions } from './sessions'
import { stateSlice, type World } from './world'

const SOON = 30 * 60_000

/** A notification about an event: when it is due, and until when it is worth sending. */
type Turn = [EventTurn, at: number, until: number]

function turnsOf({ start_timestamp: start, end_timestamp: end }: StoredEvent): Turn[] {
  return [
    ['event_starts_soon', start - SOON, start],
    ['event_started', start, end],
    ['event_ends_soon', end - Math.min(SOON, (end - start) / 4), end],
    ['event_results', end, Number.POSITIVE_INFINITY],
  ]
}

/** Participants are notified every time, users who have only saved the event just of its start. */
function tell(world: World, event: StoredEvent, turn: EventTurn) {
  const isStart = turn === 'event_starts_soon' || turn === 'event_started'
  const waiting = isStart ? savers.of(world, event.id) : []
  for (const person of new Set([...participants.of(world, event.id), ...waiting]))
    if (people(world).has(person) && maySee(world, event, person)) notify(world, person, null, eventNews(turn, event))
}

/** Gives rewards to signed-in users. Others get theirs when they return. */
function tellWinners(world: World, event: StoredEvent) {
  for (const { id } of new Set(sessions(world).values()))
    if (participants.has(world, event.id, id)) updateRewards(world, event, id)
}

const clock = stateSlice(({ begunAt }) => ({ readAt: begunAt }))

/**
 * Sends what has become due since the last call. Events can therefore be moved or cancelled until the last moment, and
 * a machine that was asleep sends only what still applies.
 */
export function tellOfEvents(world: World) {
  const { readAt } = clock(world)
  const now = Date.now()
  clock(world).readAt = now
  for (const event of events(world).values())
    for (const [turn, at, until] of turnsOf(event)) {
      if (at <= readAt || at > now || until <= now) continue
      tell(world, event, turn)
      if (turn === 'event_results') tellWinners(world, event)
    }
}
