import { circle } from 'app/theme/circle'
import { TolvaColorFromKey } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { formatCount } from 'app/utils/numbers'
import { withCount } from 'app/utils/text'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { FlexView } from '../flex-view'
import { Icon, type IconProps } from '../icon'
import { Loader } from '../loader'
import { PressableOpacity, type PressableOpacityProps } from '../pressable-opacity'
import { Text } from '../text'
import { styles } from './icon-button.styles'

type Pressable = Pick<
  PressableOpacityProps,
  'onPress' | 'onPressIn' | 'onPressOut' | 'onLongPress' | 'hitSlop' | 'activeOpacity' | 'focusable'
>

export type IconButtonProps = Pressable &
  Omit<IconProps, 'containerStyle'> & {
    accessibilityLabel: string
    preset?: keyof typeof ICON_BUTTON_PRESETS
    /** Style of the pressable box. */
    containerStyle?: StyleProp<ViewStyle>
    /** The badge's count; hidden at 0. */
    alertNumber?: number
    /** Shows a spinner in place of the icon. */
    loading?: boolean
    disabled?: boolean
    children?: ReactNode
  }

export function IconButton({
  preset,
  containerStyle,
  size,
  color = 'black',
  style,
  alertNumber = 0,
  loading = false,
  disabled = false,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  hitSlop,
  activeOpacity,
  focusable,
  accessibilityLabel,
  testID,
  children,
  ...icon
}: IconButtonProps) {
  const tintColor = StyleSheet.flatten(style)?.tintColor
  return (
    <PressableOpacity
      {...{ onPress, onPressIn, onPressOut, onLongPress, hitSlop, activeOpacity, focusable }}
      disabled={disabled || loading}
      accessibilityLabel={withCount(accessibilityLabel, alertNumber)}
      testID={testID}
      style={[preset && ICON_BUTTON_PRESETS[preset], containerStyle]}
    >
      {alertNumber > 0 ? <CountBadge count={alertNumber} testID={testID} /> : null}
      {loading ? (
        <View style={styles.loader}>
          <Loader size={size} color={tintColor ? String(tintColor) : TolvaColorFromKey(color)} />
        </View>
      ) : null}
      <Icon
        {...icon}
        size={size}
        color={tintColor ? undefined : color}
        testID={testID}
        style={[style, loading && styles.hidden, disabled && styles.dimmed]}
      />
      {children}
    </PressableOpacity>
  )
}

const CountBadge = ({ count, testID }: { count: number; testID?: string }) => (
  <FlexView centerAll style={styles.badge} testID={testID && `${testID}.FlexView`}>
    <Text
      text={formatCount(count)}
      fontPreset="TINY_MEDIUM"
      color="white"
      testID={testID && `${testID}.FlexView.Text`}
    />
  </FlexView>
)

export const ICON_BUTTON_PRESETS = StyleSheet.create({
  round: {
    ...circle(moderateScale(50)),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
