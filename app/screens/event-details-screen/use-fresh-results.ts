import { useIsFocused } from '@react-navigation/native'
import { useAutoRetry } from 'app/components/use-auto-retry'
import { IsOnScreen } from 'app/design-system/components/atoms/pager'
import type { Event } from 'app/models/event-store/event'
import { useIsAppActive } from 'app/platform/lifecycle/app-state'
import { debounce } from 'app/utils/debounce'
import { latestOnly } from 'app/utils/latest-only'
import type { LoadState } from 'app/utils/load-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { use, useEffect, useMemo, useRef, useState } from 'react'

const POLL_MILLIS = 30_000
const QUIET_MILLIS = 5000

/** Keeps the results of a joined event fresh while they are on the screen. */
export function useFreshResults(event?: Event) {
  const isLooking = [use(IsOnScreen), useIsFocused(), useIsAppActive()].every(Boolean)
  const isActive = isLooking && Boolean(event?.hasUserJoined)
  const [state, setState] = useState<LoadState>('pending')
  /** Also false once the page has closed, when a debounced call may still come. */
  const mayLoad = useRef(false)

  const load = useStableCallback(async () => {
    if (!event || !mayLoad.current) return
    const answer = await event.fetchEvent()
    const result = answer.kind === 'stale' ? answer : await event.fetchResults()
    if (result.kind !== 'stale') setState(result.kind === 'ok' ? 'done' : 'error')
  })
  // A response may lack news that arrived during its request, so another request follows.
  const refresh = useMemo(() => latestOnly<void, void>(load), [load])
  const refreshSoon = useMemo(() => debounce(refresh, { wait: QUIET_MILLIS, trailing: true }), [refresh])

  useEffect(() => {
    mayLoad.current = isActive
    if (!isActive) return
    void refresh()
    const timer = setInterval(refresh, POLL_MILLIS)
    return () => {
      clearInterval(timer)
      mayLoad.current = false
    }
  }, [isActive, refresh])

  useAutoRetry(isActive ? state : undefined, refresh)

  const news = event?.latestResultsDatapushTimestamp?.getTime()
  const known = useRef(news)
  useEffect(() => {
    if (news !== known.current && isActive) void refreshSoon()
    known.current = news
  }, [news, isActive, refreshSoon])

  const retry = () => {
    setState('pending')
    void refresh()
  }
  return { state, refresh, retry }
}
