import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { View } from 'react-native'
import { styles } from './radio-button.styles'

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
