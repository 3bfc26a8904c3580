import { formatEventTime } from 'app/dates/event-times'
import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface ChoiceIntroProps {
  event?: { hasStarted: boolean; start_timestamp: Date | null }
  isLocked: boolean
  /** Followed by the time at which the choice becomes final. */
  untilTx: TxKey
  /** Shown to users who choose after the event has started. */
  finalTx: TxKey
}

export const ChoiceIntro = ({ event, isLocked, untilTx, finalTx }: ChoiceIntroProps) => (
  <View style={styles.box}>
    {event?.hasStarted ? (
      <Text tx={isLocked ? 'eventEntryRequirements.eventStartedCannotSwap' : finalTx} fontPreset="SUBBODY_BOOK" />
    ) : (
      <Text fontPreset="SUBBODY_BOOK">
        <Text tx={untilTx} fontPreset="SUBBODY_BOOK" />
        <Text text={` ${formatEventTime(event?.start_timestamp, 'start')}.`} fontPreset="SUBBODY_BOLD" />
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({ box: { padding: moderateScale(20) } })
