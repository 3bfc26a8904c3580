import { participants } from '../event-entries'
import type { StoredEvent } from '../events'
import { stateSlice, type World } from '../world'

const MINUTE = 60_000

export interface Score {
  score: number
  /** When it was reached: of two equal ones the earlier wins. */
  since: number
}

interface Stopped {
  at: number
  /** Scores that were set by hand, oldest first. */
  set: Map<string, Score[]>
}

/** Contests whose scores don't rise by themselves any more. */
const stopped = stateSlice(() => new Map<string, Stopped>())

/** From this time on, scores rise fast enough to watch. */
const opened = stateSlice(() => Date.now())

/** From 0 to 1, always the same for a text. */
function chance(text: string) {
  let hash = 2_166_136_261
  for (let at = 0; at < text.length; at++) hash = Math.imul(hash ^ text.charCodeAt(at), 16_777_619)
  return ((hash ^ (hash >>> 15)) >>> 0) / 2 ** 32
}

/** Nobody plays these games: a person's score at a given time is computed from the clock. */
function playedScore(world: World, event: StoredEvent, person: string, time: number): Score {
  const { start_timestamp: start, end_timestamp: end } = event
  const now = Math.min(time, end)
  if (now <= start) return { score: 0, since: start }
  const from = Math.min(Math.max(opened(world), start), end)
  const [luck, pace] = [chance(`${person} ${event.id}`), chance(`${event.id} ${person}`)]
  const early = from > start ? Math.floor((3 + luck * 40) * Math.min(1, (now - start) / (from - start))) : 0
  const minutes = 1 + pace * 4
  const late = now > from ? Math.floor((now - from) / MINUTE / minutes + luck) : 0
  return { score: early + late, since: late ? from + (late - luck) * minutes * MINUTE : start }
}

export function scoreOf(world: World, event: StoredEvent, person: string, time = Date.now()): Score {
  const { at = time, set } = stopped(world).get(event.id) ?? {}
  return (
    set?.get(person)?.findLast(({ since }) => since <= time) ?? playedScore(world, event, person, Math.min(time, at))
  )
}

/** Sets some scores. All others stop rising, so that tests can predict them. */
export function setScores(world: World, event: StoredEvent, scores: Map<string, number>) {
  const now = Date.now()
  const { at, set } = stopped(world).get(event.id) ?? { at: now, set: new Map<string, Score[]>() }
  stopped(world).set(event.id, { at, set })
  for (const [person, score] of scores) {
    participants.add(world, event.id, person)
    set.set(person, [...(set.get(person) ?? []), { score, since: now }])
  }
}

export const isStopped = (world: World, event: StoredEvent) =>
  stopped(world).has(event.id) || event.start_timestamp > Date.now() || event.end_timestamp < Date.now()
