import { Text } from 'app/design-system/components/atoms/text'
import { type CountdownValues, useCountdown } from 'app/design-system/components/molecules/countdown-timer'
import { translatePlural } from 'app/i18n/translate'
import type { Event } from 'app/models/event-store/event'
import type { EventStructure } from 'app/models/event-store/event-results'
import type { ColorKey } from 'app/theme/design-system'
import { wait } from 'app/utils/wait'
import { observer } from 'mobx-react-lite'
import { isAlive } from 'mobx-state-tree'
import { useEffect, useRef } from 'react'

const HOUR = 60 * 60_000
/** Milliseconds until the server has started the next window. */
const PAUSE = 1000

/** Red in the last hour, grey where nothing is left to do. */
export function resetTimerColor(periodType?: string | null, windowEnd?: Date | null, isDone?: boolean): ColorKey {
  if (isDone || !windowEnd || !periodType) return 'grey'
  return Date.now() > windowEnd.getTime() - HOUR ? 'cherryRed' : 'onlineGreen'
}

const describe = ({ days, hours, minutes }: CountdownValues) => {
  if (days) return translatePlural('eventResults.resetDay', { count: days })
  if (hours) return translatePlural('eventResults.resetHour', { count: hours })
  return translatePlural('eventResults.resetMinute', { count: minutes })
}

/** The time left in a streak's current window. Loads the next one when it ends. */
export const StreakResetTimer = observer(({ structure, event }: { structure: EventStructure; event: Event }) => {
  const { streak_period_type: period } = structure
  const { windowEndTimestamp: windowEnd = null, completed, actionTakenThisWindow } = structure.results[0] ?? {}
  const countdown = useCountdown(windowEnd)
  useRefreshAfter(event, Boolean(windowEnd) && countdown.isPast)

  const isRunning = event.hasStarted && event.hasUserJoined && !event.hasEnded
  if (!windowEnd || !isRunning || !['day', 'week', 'month'].includes(period ?? '')) return null
  const isDone = Boolean(completed || actionTakenThisWindow)
  return <Text text={describe(countdown)} fontPreset="TINY_MEDIUM" color={resetTimerColor(period, windowEnd, isDone)} />
})

function useRefreshAfter(event: Event, isPast: boolean) {
  const isRefreshing = useRef(false)
  useEffect(() => {
    if (!isPast || isRefreshing.current) return
    const refresh = async () => {
      isRefreshing.current = true
      await wait(PAUSE)
      if (isAlive(event)) await event.fetchEventRewards()
      if (isAlive(event)) await event.fetchResults()
      isRefreshing.current = false
    }
    void refresh()
  }, [event, isPast])
}
