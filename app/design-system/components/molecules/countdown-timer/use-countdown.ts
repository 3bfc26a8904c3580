import { onForeground } from 'app/platform/lifecycle/app-state'
import { useStableCallback } from 'app/utils/use-stable-callback'
import { useLayoutEffect, useState } from 'react'
import {
  type CountdownTarget,
  type CountdownUnit,
  type CountdownValues,
  getCountdownValuesForTimestamp,
  NO_TIME,
} from './countdown-values'

export interface CountdownOptions {
  /** Stop at zero when the target is reached (default), or count the time since. */
  stopAtZero?: boolean
  onlyLargestUnit?: boolean
  maxUnit?: CountdownUnit
}

function valuesFor(target: CountdownTarget | undefined, options: CountdownOptions): CountdownValues {
  const { stopAtZero = true, onlyLargestUnit = true, maxUnit = 'DAYS' } = options
  const values = getCountdownValuesForTimestamp(target, onlyLargestUnit, maxUnit)
  return values.isPast && stopAtZero ? { ...NO_TIME, isPast: true, nextUpdateMs: null } : values
}

/** Updates with a single timer that fires only when the displayed values change. */
export function useCountdown(timestamp: CountdownTarget | undefined, options: CountdownOptions = {}): CountdownValues {
  // Callers often create a new Date on every render: compare by milliseconds.
  const target = timestamp == null ? undefined : new Date(timestamp).getTime()
  const [values, setValues] = useState(() => valuesFor(target, options))
  const readOptions = useStableCallback(() => options)

  useLayoutEffect(() => {
    const inForce = readOptions()
    let timer: ReturnType<typeof setTimeout> | undefined
    const update = () => {
      clearTimeout(timer)
      const next = valuesFor(target, inForce)
      setValues(next)
      if (next.nextUpdateMs) timer = setTimeout(update, next.nextUpdateMs)
    }
    update()
    const stopListening = onForeground(update) // Android pauses timers while the phone sleeps
    return () => {
      stopListening()
      clearTimeout(timer)
    }
  }, [target])

  return values
}
