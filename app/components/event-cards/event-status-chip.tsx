import { StatusChip } from 'app/design-system/components/atoms/status-chip'
import type { Event } from 'app/models/event-store/event'
import { palette } from 'app/theme/design-system'
import { upperFirst } from 'app/utils/text'
import { observer } from 'mobx-react-lite'

interface EventStatusChipProps {
  event: Event
  size?: 'large' | 'small'
  accessibilityLabel?: string
}

const looks: Record<
  string,
  { backgroundColors?: readonly [string, string]; backgroundColor?: string; color?: string }
> = {
  upcoming: { backgroundColors: palette.primaryGradient },
  ongoing: { backgroundColor: palette.onlineGreen },
  completed: { backgroundColor: palette.black },
  ended: { backgroundColor: palette.lightGrey, color: palette.grey },
}

export const EventStatusChip = observer(function EventStatusChip({
  event: { eventState },
  ...chip
}: EventStatusChipProps) {
  if (!eventState) return null
  const { color, ...background } = looks[eventState] ?? {}
  return (
    <StatusChip {...chip} {...background} text={upperFirst(eventState)} textStyle={color ? { color } : undefined} />
  )
})
