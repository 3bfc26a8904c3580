import { daysFromToday } from 'app/dates/calendar'
import { formatEventTime } from 'app/dates/event-times'
import { translate, translatePlural } from 'app/i18n/translate'
import { observer } from 'mobx-react-lite'
import { Text, type TextProps } from '../../atoms/text'
import { type CountdownValues, useCountdown } from '../countdown-timer'

type EventCountdownTextProps = Pick<TextProps, 'fontPreset' | 'color' | 'style'> & {
  event: { start_timestamp?: Date | null; end_timestamp?: Date | null }
}

/** The time until an event starts, then until it ends, then the day when it ended. */
export const EventCountdownText = observer(function EventCountdownText({ event, ...text }: EventCountdownTextProps) {
  const { start_timestamp: start = null, end_timestamp: end = null } = event
  const untilStart = useCountdown(start)
  const untilEnd = useCountdown(end)
  if (!start) return null
  return <Text {...text} text={describe(untilStart, untilEnd, end)} numberOfLines={1} />
})

function describe(untilStart: CountdownValues, untilEnd: CountdownValues, end: Date | null) {
  if (!untilStart.isPast) return startsIn(untilStart)
  if (!end) return ''
  if (!untilEnd.isPast) return endsIn(untilEnd)
  return daysFromToday(end) === 0
    ? translate('eventsScreen.endedToday')
    : translate('eventsScreen.endedDate', { date: formatEventTime(end, 'past') })
}

const startsIn = ({ days, hours, minutes }: CountdownValues) => {
  if (days) return translatePlural('eventsScreen.startsInDay', { count: days })
  if (hours) return translatePlural('eventsScreen.startsInHour', { count: hours })
  return translatePlural('eventsScreen.startsInMinute', { count: Math.max(minutes, 1) })
}

const endsIn = ({ days, hours, minutes }: CountdownValues) => {
  if (days) return translatePlural('eventsScreen.endsInDay', { count: days })
  if (hours) return translatePlural('eventsScreen.endsInHour', { count: hours })
  return translatePlural('eventsScreen.endsInMinute', { count: Math.max(minutes, 1) })
}
