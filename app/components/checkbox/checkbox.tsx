import { Pressable } from 'app/platform/pressable'
import { color, spacing } from 'app/theme'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text, type TextProps } from '../text'

export interface CheckboxProps extends Pick<TextProps, 'text' | 'tx'> {
  value?: boolean
  /** Without it the box only shows its state. */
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

const SIZE = 16

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingVertical: spacing[1],
  },
  outline: {
    width: SIZE,
    height: SIZE,
    marginTop: 2,
    borderWidth: 1,
    borderRadius: 1,
    borderColor: color.primaryDarker,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { width: SIZE - 4, height: SIZE - 4, backgroundColor: color.primary },
  label: { flexShrink: 1, paddingLeft: spacing[2] },
})
