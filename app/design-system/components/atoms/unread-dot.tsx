import { translate } from 'app/i18n/translate'
import { ownColors } from 'app/platform/accessibility/own-colors'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const SIZE = moderateScale(6)

export const UnreadDot = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View role="img" accessibilityLabel={translate('common.unread')} testID="Unread" style={[styles.dot, style]} />
)

const styles = StyleSheet.create({
  dot: { ...ownColors, width: SIZE, height: SIZE, borderRadius: SIZE / 2, backgroundColor: palette.notifyOrange },
})
