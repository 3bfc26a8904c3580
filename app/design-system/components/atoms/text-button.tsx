import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { PressableOpacity, type PressableOpacityProps } from './pressable-opacity'
import { Text, type TextProps } from './text'

type TextButtonProps = Omit<TextProps, 'style' | 'onPress' | 'onPressIn' | 'onPressOut' | 'disabled'> &
  Pick<PressableOpacityProps, 'onPress' | 'onPressIn' | 'onPressOut' | 'hitSlop' | 'disabled' | 'focusable'> & {
    style?: StyleProp<ViewStyle>
    textStyle?: StyleProp<TextStyle>
  }

export function TextButton({
  fontFamily = 'medium',
  fontSize = 'small',
  color = 'tolvaBlue',
  disabled = false,
  style,
  textStyle,
  onPress,
  onPressIn,
  onPressOut,
  hitSlop,
  focusable,
  accessibilityLabel,
  testID,
  ...text
}: TextButtonProps) {
  return (
    <PressableOpacity
      {...{ disabled, style, onPress, onPressIn, onPressOut, hitSlop, focusable }}
      accessibilityLabel={accessibilityLabel}
      testID={testID && `${testID}.PO`}
    >
      <Text {...text} {...{ fontFamily, fontSize, color }} style={textStyle} testID={testID && `${testID}.PO.Text`} />
    </PressableOpacity>
  )
}
