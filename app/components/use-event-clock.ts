import { useFocusEffect } from '@react-navigation/native'
import type { Event } from 'app/models/event-store/event'
import { useCallback } from 'react'

const MINUTE = 60_000
/** Added to each time, so that the server has updated the event's state by then. */
const MARGIN = 1000
/** Milliseconds before the next attempt, if the device's clock is ahead of the server's. */
const PAUSE = MINUTE / 2
const FARTHEST_BEHIND = 10 * MINUTE
const FARTHEST_AHEAD = 24 * 60 * MINUTE

type Times = Pick<
  Event,
  'start_timestamp' | 'hasStarted' | 'end_timestamp' | 'hasEnded' | 'join_closes_at' | 'eventJoinClosed'
>

/** Milliseconds until joining closes or the event starts or ends. Undefined if all that is over or far away. */
export function getNextTurn(event: Times, now = Date.now()) {
  const turns = [
    !event.eventJoinClosed && event.join_closes_at,
    !event.hasStarted && event.start_timestamp,
    !event.hasEnded && event.end_timestamp,
  ]
  const pauses = turns
    .map((turn) => (turn ? turn.getTime() - now : Number.POSITIVE_INFINITY))
    .filter((pause) => pause > -FARTHEST_BEHIND && pause < FARTHEST_AHEAD)
    .map((pause) => (pause < 0 ? PAUSE : pause + MARGIN))
  return pauses.length ? Math.min(...pauses) : undefined
}

/** Reloads whenever an event's state changes, until the returned function is called. */
function follow(events: readonly Times[], reload: () => Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>
  let isLeft = false
  const plan = () => {
    const pauses = isLeft ? [] : events.flatMap((event) => getNextTurn(event) ?? [])
    if (pauses.length) waitUntil(Date.now() + Math.min(...pauses))
  }
  /** Timers pause while a device sleeps, so each runs for a minute at most. */
  const waitUntil = (turn: number) => {
    const pause = turn - Date.now()
    timer = pause > MINUTE ? setTimeout(waitUntil, MINUTE, turn) : setTimeout(() => void reload().then(plan), pause)
  }
  plan()
  return () => {
    isLeft = true
    clearTimeout(timer)
  }
}

/**
 * Keeps an open page up to date: reloads its event when joining closes and when it starts or ends, since the server
 * decides its state. `next` loads what changes with it.
 */
export const useEventClock = (event?: Event, next?: () => Promise<unknown>) =>
  useFocusEffect(useCallback(() => event && follow([event], () => event.fetchEvent().then(next)), [event, next]))

/** The same for a page with several events, which `reload` loads together. */
export const useEventsClock = (events: readonly Event[], reload: () => Promise<unknown>) =>
  useFocusEffect(useCallback(() => follow(events, reload), [events, reload]))
