import { Text } from 'app/components/text'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

/** Why a step did not go on. It keeps its place, so that nothing moves when words appear. */
export const ErrorLine = ({ text }: { text?: string | null }) => (
  <Text preset="error" text={text ?? ''} accessibilityRole="alert" align="center" style={styles.line} />
)

const styles = StyleSheet.create({ line: { minHeight: moderateScale(15), marginTop: moderateScale(12) } })
