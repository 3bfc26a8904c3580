import { formatEventTime } from 'app/dates/event-times'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Text } from 'app/design-system/components/atoms/text'
import { type CountdownValues, useCountdown } from 'app/design-system/components/molecules/countdown-timer'
import { translate, translatePlural } from 'app/i18n/translate'
import type { EventStructure } from 'app/models/event-store/event-results'
import type { ColorKey } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

type Line = { text: string; color: ColorKey; isLocked?: boolean }

const ended = ({ days }: CountdownValues, end: Date): Line => ({
  text: days
    ? translate('eventsScreen.endedDate', { date: formatEventTime(end, 'day') })
    : translate('eventsScreen.endedToday'),
  color: 'grey',
})

function running({ days, hours, minutes }: CountdownValues, end: Date): Line {
  if (days)
    return { text: translate('eventsScreen.endsDate', { date: formatEventTime(end, 'day') }), color: 'onlineGreen' }
  const text = hours
    ? translatePlural('eventsScreen.endsInHour', { count: hours })
    : translatePlural('eventsScreen.endsInMinute', { count: Math.max(minutes, 1) })
  return { text, color: 'alertRed' }
}

function upcoming({ days, hours, minutes, seconds }: CountdownValues, start: Date, end: Date): Line | null {
  const period = [start, end].map((date) => formatEventTime(date, 'period')).join(' - ')
  if (days) return { text: period, color: 'tolvaBlue', isLocked: true }
  if (hours) return { text: translatePlural('eventsScreen.startsInHour', { count: hours }), color: 'onlineGreen' }
  if (!minutes && !seconds) return null
  const count = Math.max(minutes, 1)
  return { text: translatePlural('eventsScreen.startsInMinute', { count }), color: 'onlineGreen' }
}

/** When a challenge that runs during a part of its event begins or ends. */
export const TimeBoxInfo = observer(({ structure }: { structure: EventStructure }) => {
  const { start_timestamp_override: start, end_timestamp_override: end } = structure
  const hasStarted = start !== null && start.getTime() < Date.now()
  const hasEnded = end !== null && end.getTime() < Date.now()
  const countdown = useCountdown(hasStarted ? end : start, { stopAtZero: false })
  if (!start || !end) return null

  const line = hasEnded ? ended(countdown, end) : hasStarted ? running(countdown, end) : upcoming(countdown, start, end)
  if (!line) return null
  return (
    <View style={styles.line}>
      {line.isLocked ? <Icon icon="lock" size={8} color="grey" /> : null}
      <Text text={line.text} color={line.color} fontPreset="TINY_MEDIUM" style={styles.text} />
    </View>
  )
})

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { flexShrink: 1 },
})
