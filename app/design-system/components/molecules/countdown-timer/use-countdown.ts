import { useEvent } from 'app/utils/use-event'
import { useLayoutEffect, useState } from 'react'
import {
  type CountdownTarget,
  type CountdownUnit,
  type CountdownValues,
  getCountdownValuesForTimestamp,
  NO_TIME,
} from './countdown-values'

export interface CountdownOptions {
  /** Stay at zero once the target is reached (the default), or count the time since. */
  stopAtZero?: boolean
  onlyLargestUnit?: boolean
  maxUnit?: CountdownUnit
}

function valuesFor(target: CountdownTarget | undefined, options: CountdownOptions): CountdownValues {
  const { stopAtZero = true, onlyLargestUnit = true, maxUnit = 'DAYS' } = options
  const values = getCountdownValuesForTimestamp(target, onlyLargestUnit, maxUnit)
  return values.isPast && stopAtZero ? { ...NO_TIME, isPast: true, nextUpdateMs: null } : values
}

/** Keeps the time to `timestamp` current with one timer, which wakes only when what is shown changes. */
export function useCountdown(timestamp: CountdownTarget | undefined, options: CountdownOptions = {}): CountdownValues {
  // Callers often make a new date on every drawing, so the target is known by its milliseconds.
  const target = timestamp == null ? undefined : new Date(timestamp).getTime()
  const [values, setValues] = useState(() => valuesFor(target, options))
  const readOptions = useEvent(() => options)

  useLayoutEffect(() => {
    const inForce = readOptions()
    let timer: ReturnType<typeof setTimeout> | undefined
    const update = () => {
      const next = valuesFor(target, inForce)
      setValues(next)
      if (next.nextUpdateMs) timer = setTimeout(update, next.nextUpdateMs)
    }
    update()
    return () => clearTimeout(timer)
  }, [target])

  return values
}
