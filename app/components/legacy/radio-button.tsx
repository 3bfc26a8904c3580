import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { themePalette } from 'app/theme'
import { circle } from 'app/theme/circle'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet, View } from 'react-native'

interface RadioButtonProps {
  value?: boolean
  onValueChange?: (value: boolean) => void
  disabled?: boolean
  accessibilityLabel?: string
}

export const RadioButton = ({ value = false, onValueChange, disabled, accessibilityLabel }: RadioButtonProps) => (
  <PressableOpacity
    accessibilityRole="radio"
    aria-checked={value}
    accessibilityLabel={accessibilityLabel}
    disabled={disabled}
    hitSlop={10}
    onPress={() => onValueChange?.(!value)}
    style={[styles.button, value ? styles.on : styles.off]}
  >
    {value ? <View style={styles.dot} /> : null}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  button: { ...circle(moderateScale(16)), alignItems: 'center', justifyContent: 'center' },
  on: { backgroundColor: themePalette.flatBlue },
  off: { borderWidth: 1, borderColor: themePalette.transparentGray },
  dot: { ...circle(moderateScale(5)), backgroundColor: themePalette.white },
})
