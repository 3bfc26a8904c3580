import { Pressable } from 'app/platform/touch/pressable'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Text, type TextProps } from '../text'
import { styles } from './checkbox.styles'

export interface CheckboxProps extends Pick<TextProps, 'text' | 'tx'> {
  value?: boolean
  /** Without it the box is read-only. */
  onToggle?: (value: boolean) => void
  /** Lets the label wrap. */
  multiline?: boolean
  style?: StyleProp<ViewStyle>
  outlineStyle?: StyleProp<ViewStyle>
  fillStyle?: StyleProp<ViewStyle>
}

export const Checkbox = ({
  value = false,
  onToggle,
  text,
  tx,
  multiline = false,
  style,
  outlineStyle,
  fillStyle,
}: CheckboxProps) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={value}
    disabled={!onToggle}
    onPress={() => onToggle?.(!value)}
    style={[styles.row, style]}
  >
    <View style={[styles.outline, outlineStyle]}>{value ? <View style={[styles.fill, fillStyle]} /> : null}</View>
    <Text preset="text" text={text} tx={tx} numberOfLines={multiline ? undefined : 1} style={styles.label} />
  </Pressable>
)
