import { Text } from 'app/design-system/components/atoms/text'
import type { TxKey } from 'app/i18n/translate'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

export const SectionTitle = ({ tx }: { tx: TxKey }) => (
  <Text tx={tx} fontPreset="CALLOUT_BOLD" accessibilityRole="header" style={styles.title} />
)

const styles = StyleSheet.create({
  title: { paddingHorizontal: moderateScale(20), paddingTop: moderateScale(14), paddingBottom: moderateScale(10) },
})
