import { sadVerificationMascotGrey } from 'app/design-system/assets'
import type { TxKey } from 'app/i18n/translate'
import { spacing } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { Announcement } from './announcement'
import { Button } from './button'
import { Image } from './image'
import { Text } from './text'

interface FailureProps {
  tx?: TxKey
  onRetry: () => void
  /** Adds a "Back" button. */
  onBack?: () => void
}

/** An error message with a retry button, in place of content that failed to load or render. */
export const Failure = ({ tx = 'common.somethingWentWrong', onRetry, onBack }: FailureProps) => (
  <Announcement role="alert" style={styles.box}>
    <Image source={sadVerificationMascotGrey} withAspectRatio style={styles.mascot} />
    <Text tx={tx} fontPreset="CALLOUT_MEDIUM" color="darkGrey" textAlign="center" style={styles.text} />
    <Button tx="common.tryAgain" preset="cta_small" onPress={onRetry} />
    {onBack ? <Button tx="common.back" preset="cta_small" theme="secondary_grey" onPress={onBack} /> : null}
  </Announcement>
)

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing[4], padding: spacing[5] },
  text: { maxWidth: moderateScale(260) },
  mascot: { width: moderateScale(80) },
})
