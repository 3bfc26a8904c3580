import { NavigationContext } from '@react-navigation/native'
import type { EngagementData } from 'app/models/records/engagement-data'
import { isAlive } from 'mobx-state-tree'
import { use, useEffect } from 'react'

/** Milliseconds before the request, so that rows scrolled past quickly don't send one. */
const DELAY = 1000
/** Counts that came with their list a moment ago need no request. */
const FRESH_MILLIS = 60_000

/** Loads the counts when they are shown, and again each time the screen gains focus. */
export function useFreshEngagement(engagementData: EngagementData) {
  const navigation = use(NavigationContext)
  useEffect(() => {
    const load = () => isAlive(engagementData) && void engagementData.fetchEngagementData()
    const isFresh = Date.now() - engagementData.loadedAt < FRESH_MILLIS
    const timer = isFresh ? undefined : setTimeout(load, DELAY)
    const stop = navigation?.addListener('focus', load)
    return () => {
      clearTimeout(timer)
      stop?.()
    }
  }, [engagementData, navigation])
}
