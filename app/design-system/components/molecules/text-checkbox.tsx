import { moderateScale } from 'app/theme/scale'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Checkbox } from '../atoms/checkbox'
import { PressableOpacity } from '../atoms/pressable-opacity'
import { Text, type TextProps } from '../atoms/text'

export type TextCheckboxProps = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'fontPreset'> & {
  checked?: boolean
  disabled?: boolean
  handleTouches?: boolean
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onChange: (checked: boolean) => void
}

/** A checkbox with its label; the whole row is pressable. */
export const TextCheckbox = ({
  checked = false,
  disabled = false,
  handleTouches = true,
  fontPreset = 'SMALL_BOOK',
  containerStyle,
  textStyle,
  onChange,
  ...label
}: TextCheckboxProps) => (
  <PressableOpacity
    accessibilityRole="checkbox"
    aria-checked={checked}
    disabled={disabled || !handleTouches}
    onPress={() => onChange(!checked)}
    style={[disabled && styles.disabled, styles.row, containerStyle]}
  >
    <Checkbox checked={checked} handleTouches={false} containerStyle={styles.box} />
    <Text {...label} fontPreset={fontPreset} style={[styles.label, textStyle]} />
  </PressableOpacity>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    paddingHorizontal: moderateScale(20),
    paddingVertical: moderateScale(30),
  },
  disabled: { opacity: 0.5 },
  box: { marginRight: moderateScale(20) },
  label: { flex: 1 },
})
