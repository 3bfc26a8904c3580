import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Checkbox } from '../../atoms/checkbox'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text, type TextProps } from '../../atoms/text'
import { styles } from './text-checkbox.styles'

type TextCheckboxProps = Pick<TextProps, 'text' | 'tx' | 'txOptions' | 'fontPreset'> & {
  checked?: boolean
  disabled?: boolean
  handleTouches?: boolean
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onChange: (checked: boolean) => void
}

/** A checkbox with its label; a press anywhere on the row counts. */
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
