import { SECONDS_TO_ACCEPT } from 'app/api/records/lfg'
import { Text, type TextProps } from 'app/components/legacy/text'
import { useStores } from 'app/models/root-store/root-store-context'
import { themePalette } from 'app/theme'
import { clamp } from 'app/utils/numbers'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'

interface Moments {
  now: number
  searchingSince?: Date
  /** While the members of a found group accept. */
  foundAt?: Date
}

const secondsBetween = (start: Date, end: number) => Math.round((end - start.getTime()) / 1000)

/** Counts the time of a search up, then the time to accept down: "01:15". */
export function clockText({ now, searchingSince, foundAt }: Moments) {
  const searched = searchingSince ? Math.max(secondsBetween(searchingSince, now), 0) : 0
  const seconds = foundAt ? clamp(SECONDS_TO_ACCEPT - secondsBetween(foundAt, now), 0, SECONDS_TO_ACCEPT) : searched
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':')
}

/** Has its own timer, so that nothing around it re-renders every second. */
export const SearchClock = observer(({ size, style }: Pick<TextProps, 'size' | 'style'>) => {
  const { searchingSince, foundAt } = useStores().lfgStore
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [])
  return (
    <Text
      role="timer"
      text={clockText({ now, searchingSince, foundAt })}
      size={size}
      color={foundAt ? themePalette.red : themePalette.black}
      style={[{ fontVariant: ['tabular-nums'] }, style]}
    />
  )
})
