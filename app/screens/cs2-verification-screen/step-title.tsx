import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { StyleSheet, View } from 'react-native'

export const StepTitle = ({ number, tx }: { number: string; tx: TxKey }) => (
  <View style={styles.line}>
    <Text text={number} fontPreset="SMALL_MEDIUM" color="darkGrey" />
    <Text tx={tx} fontPreset="SMALL_MEDIUM" color="darkGrey" />
  </View>
)

const styles = StyleSheet.create({ line: { flexDirection: 'row', gap: 6 } })
