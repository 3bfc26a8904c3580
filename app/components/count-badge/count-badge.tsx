import { palette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'
import { Text } from '../text'

interface CountBadgeProps {
  count: number
  accessibilityLabel?: string
}

/** Stands over the corner of a button while there is something to count. */
export const CountBadge = ({ count, accessibilityLabel: label }: CountBadgeProps) =>
  count > 0 ? (
    <View style={styles.badge} accessibilityLabel={label && `${label}.View`}>
      <Text
        text={count < 100 ? String(count) : '99+'}
        size={count < 100 ? 10 : 7}
        allowFontScaling={false}
        style={styles.text}
        accessibilityLabel={label && `${label}.Text`}
      />
    </View>
  ) : null

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: moderateScale(-6),
    right: moderateScale(-6),
    zIndex: 1,
    ...circle(moderateScale(16)),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.errorRed,
  },
  text: { letterSpacing: -0.5 },
})
