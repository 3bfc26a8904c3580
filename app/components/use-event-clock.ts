import { useFocusEffect } from '@react-navigation/native'
import type { Event } from 'app/models/event-store/event'
import { useCallback } from 'react'

const MINUTE = 60_000
/** The server turns first. */
const MARGIN = 1000
/** While the device's clock is ahead of the server's. */
const PAUSE = MINUTE / 2
const FARTHEST_BEHIND = 10 * MINUTE
const FARTHEST_AHEAD = 24 * 60 * MINUTE

type Times = Pick<
  Event,
  'start_timestamp' | 'hasStarted' | 'end_timestamp' | 'hasEnded' | 'join_closes_at' | 'eventJoinClosed'
>

/** Milliseconds until the event closes, starts or ends. Undefined if that is over, or far away. */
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

/** Until the returned function is called. */
function follow(events: readonly Times[], reload: () => Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>
  let isLeft = false
  const plan = () => {
    const pauses = isLeft ? [] : events.flatMap((event) => getNextTurn(event) ?? [])
    if (pauses.length) waitUntil(Date.now() + Math.min(...pauses))
  }
  /** Timers stand still while a device sleeps, so that none lasts longer than a minute. */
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

/** An open page follows when its event closes, starts or ends: the server tells its state. `next` loads what turns with it. */
export const useEventClock = (event?: Event, next?: () => Promise<unknown>) =>
  useFocusEffect(useCallback(() => event && follow([event], () => event.fetchEvent().then(next)), [event, next]))

/** The same for a page of several, which it loads together. */
export const useEventsClock = (events: readonly Event[], reload: () => Promise<unknown>) =>
  useFocusEffect(useCallback(() => follow(events, reload), [events, reload]))
