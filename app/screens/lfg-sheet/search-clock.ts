import { useStores } from 'app/models/root-store/root-store-context'
import { clamp } from 'app/utils/numbers'
import { useEffect, useMemo, useState } from 'react'

/** Seconds in which everybody must accept. */
const ACCEPT_WINDOW = 50

interface Moments {
  now: number
  searchingSince?: Date | null
  /** While the members of a found group accept. */
  foundAt?: Date | null
}

const secondsBetween = (start: Date, end: number) => Math.round((end - start.getTime()) / 1000)

/** Counts the time of a search up, then the time to accept down: "01:15". */
export function clockText({ now, searchingSince, foundAt }: Moments) {
  const searched = searchingSince ? Math.max(secondsBetween(searchingSince, now), 0) : 0
  const seconds = foundAt ? clamp(ACCEPT_WINDOW - secondsBetween(foundAt, now), 0, ACCEPT_WINDOW) : searched
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/** For an observer. */
export function useSearchClock() {
  const { currentLFGEvent, isGroupFound } = useStores().lfgStore
  const { matchup, updated_at } = currentLFGEvent ?? {}
  // Kept from when the group was found: what changes in it later gives nobody more time.
  const foundAt = useMemo(() => (isGroupFound ? (matchup?.updated_at ?? updated_at) : undefined), [isGroupFound])

  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [])
  return clockText({ now, searchingSince: updated_at, foundAt })
}
