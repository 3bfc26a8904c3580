import { setTimeout } from 'node:timers'
import { push } from '../../live/push'
import { participants } from '../event-entries'
import type { StoredEvent } from '../events'
import { stateSlice, type World } from '../world'
import { isStopped, setScores } from './scores'
import { forgetStandings } from './standings'

/** How long after a look at the results the user is notified of new ones. */
const PAUSE = 10_000

const tell = (world: World, event: StoredEvent, person: string) =>
  push(world, person, { data: { data_push_type: 'event_results_updated', event_id: event.id } })

/** Sets some scores, and notifies all participants. */
export function changeScores(world: World, event: StoredEvent, scores: Map<string, number>) {
  setScores(world, event, scores)
  forgetStandings(world)
  for (const person of participants.of(world, event.id)) tell(world, event, person)
}

const awaited = stateSlice(() => new Set<string>())

/** Notifies only users who have just looked at the results: while nobody looks, no timer runs. */
export function tellOfNextResults(world: World, event: StoredEvent, person: string) {
  const key = `${event.id} ${person}`
  if (awaited(world).has(key) || isStopped(world, event)) return
  awaited(world).add(key)
  const tellThem = () => {
    awaited(world).delete(key)
    if (!isStopped(world, event)) tell(world, event, person)
  }
  setTimeout(tellThem, PAUSE).unref()
}
