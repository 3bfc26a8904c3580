import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { formatEventTime } from 'app/utils/event-times'
import { StyleSheet, View } from 'react-native'

interface ChoiceIntroProps {
  isLocked: boolean
  tx: TxKey
  /** When the choice becomes final, unless that is over. */
  until?: Date | null
}

export const ChoiceIntro = ({ isLocked, tx, until }: ChoiceIntroProps) => (
  <View style={styles.box}>
    {isLocked ? (
      <Text tx="eventEntryRequirements.eventStartedCannotSwap" fontPreset="SUBBODY_BOOK" />
    ) : (
      <Text fontPreset="SUBBODY_BOOK">
        <Text tx={tx} fontPreset="SUBBODY_BOOK" />
        {until ? <Text text={` ${formatEventTime(until, 'start')}.`} fontPreset="SUBBODY_BOLD" /> : null}
      </Text>
    )}
  </View>
)

const styles = StyleSheet.create({ box: { padding: moderateScale(20) } })
