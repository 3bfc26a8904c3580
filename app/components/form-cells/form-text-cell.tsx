import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { moderateScale } from 'app/theme/scale'
import type { StyleProp, TextStyle } from 'react-native'
import { Icon, type IconName, type IconProps } from '../legacy/icon'
import { Text, type TextProps } from '../legacy/text'
import { styles } from './form-cells.styles'

type FormTextCellProps = Pick<TextProps, 'text' | 'tx' | 'txOptions'> & {
  textStyle?: StyleProp<TextStyle>
  rightIcon?: IconName
  rightIconStyle?: IconProps['style']
  onPress?: () => void
  disabled?: boolean
}

/** A read-only value that is changed on another page. */
export const FormTextCell = ({
  textStyle,
  rightIcon,
  rightIconStyle,
  onPress,
  disabled,
  ...label
}: FormTextCellProps) => (
  <PressableOpacity onPress={onPress} disabled={disabled} style={styles.cell}>
    <Text preset="text" size={20} numberOfLines={1} {...label} style={[styles.text, textStyle]} />
    {rightIcon ? <Icon icon={rightIcon} size={moderateScale(17)} style={rightIconStyle} /> : null}
  </PressableOpacity>
)
