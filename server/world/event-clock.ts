import { participants, savers } from './event-entries'
import { type EventTurn, eventNews } from './event-news'
import { updateRewards } from './event-rewards'
import { events, maySee, type StoredEvent } from './events'
import { notify } from './notifications'
import { people } from './people'
import { sessions } from './sessions'
import { part, type World } from './world'

const SOON = 30 * 60_000

/** When people hear of an event, and until when that is news. */
type Turn = [EventTurn, at: number, until: number]

function turnsOf({ start_timestamp: start, end_timestamp: end }: StoredEvent): Turn[] {
  return [
    ['event_starts_soon', start - SOON, start],
    ['event_started', start, end],
    ['event_ends_soon', end - Math.min(SOON, (end - start) / 4), end],
    ['event_results', end, Number.POSITIVE_INFINITY],
  ]
}

/** Who has saved an event wants to be there when it starts. */
function tell(world: World, event: StoredEvent, turn: EventTurn) {
  const isStart = turn === 'event_starts_soon' || turn === 'event_started'
  const waiting = isStart ? savers.of(world, event.id) : []
  for (const person of new Set([...participants.of(world, event.id), ...waiting]))
    if (people(world).has(person) && maySee(world, event, person)) notify(world, person, null, eventNews(turn, event))
}

/** Whoever is away hears of it when they come back. */
function tellWinners(world: World, event: StoredEvent) {
  for (const { id } of new Set(sessions(world).values()))
    if (participants.has(world, event.id, id)) updateRewards(world, event, id)
}

const clock = part(({ begunAt }) => ({ readAt: begunAt }))

/**
 * Called every now and then, it tells what has turned since. So an event may be moved or cancelled until the last
 * moment, and a machine that was asleep says only what still holds.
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
