import { PressableOpacity, type PressableOpacityProps } from 'app/design-system/components/atoms/pressable-opacity'
import { iconToWords, withCount } from 'app/utils/text'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { CountBadge } from '../../count-badge'
import { Icon, type IconProps } from '../icon'
import { Text, type TextProps } from '../text'
import { styles } from './icon-button.styles'

export interface IconButtonProps
  extends Pick<TextProps, 'text' | 'tx'>,
    Pick<PressableOpacityProps, 'ref' | 'onPress' | 'disabled' | 'hitSlop' | 'accessibilityLabel'> {
  icon?: IconProps['icon']
  iconSize?: number
  iconColor?: IconProps['color']
  textStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** The badge's count; hidden at 0. */
  alertNumber?: number
}

export const IconButton = ({
  icon,
  iconSize,
  iconColor,
  text,
  tx,
  textStyle,
  containerStyle,
  alertNumber = 0,
  disabled,
  accessibilityLabel = text || tx || !icon ? undefined : iconToWords(icon),
  ...pressable
}: IconButtonProps) => (
  <PressableOpacity
    {...pressable}
    disabled={disabled}
    accessibilityLabel={withCount(accessibilityLabel, alertNumber)}
    style={[styles.button, containerStyle, disabled && styles.disabled]}
  >
    <CountBadge count={alertNumber} />
    {icon ? <Icon icon={icon} size={iconSize} color={iconColor} style={styles.icon} /> : null}
    {text || tx ? <Text preset="title" text={text} tx={tx} size={14} weight="bold" style={textStyle} /> : null}
  </PressableOpacity>
)
