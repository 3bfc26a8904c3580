import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { ColorValue, ImageStyle, StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'
import { Icon, type IconKey } from './icon'
import { PressableOpacity } from './pressable-opacity'

export interface CheckboxProps {
  checked?: boolean
  disabled?: boolean
  /** False when the parent handles presses. */
  handleTouches?: boolean
  checkedColor?: ColorValue
  uncheckedColor?: ColorValue
  checkedBorderColor?: ColorValue
  uncheckedBorderColor?: ColorValue
  checkIcon?: IconKey
  checkIconSize?: number
  checkIconColor?: string
  iconStyle?: StyleProp<ImageStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** What is checked, for screen readers. */
  accessibilityLabel?: string
  onChange?: (checked: boolean) => void
}

export const Checkbox = ({
  checked = false,
  disabled = false,
  handleTouches = true,
  checkedColor = palette.onlineGreen,
  uncheckedColor = palette.navBG,
  checkedBorderColor = palette.onlineGreen,
  uncheckedBorderColor = palette.grey,
  checkIcon = 'checkLine',
  checkIconSize = 14,
  checkIconColor = palette.white,
  iconStyle,
  containerStyle,
  accessibilityLabel,
  onChange,
}: CheckboxProps) => (
  <PressableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={accessibilityLabel}
    aria-hidden={!handleTouches}
    aria-checked={checked}
    disabled={disabled || !handleTouches}
    hitSlop={30}
    onPress={() => onChange?.(!checked)}
    style={[
      styles.box,
      {
        backgroundColor: checked ? checkedColor : uncheckedColor,
        borderColor: checked ? checkedBorderColor : uncheckedBorderColor,
        opacity: disabled ? 0.5 : 1,
      },
      containerStyle,
    ]}
  >
    {checked ? <Icon icon={checkIcon} size={checkIconSize} color={checkIconColor} style={iconStyle} /> : null}
  </PressableOpacity>
)

const styles = StyleSheet.create({
  box: {
    width: moderateScale(20),
    height: moderateScale(20),
    borderWidth: moderateScale(2),
    borderRadius: moderateScale(4),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
