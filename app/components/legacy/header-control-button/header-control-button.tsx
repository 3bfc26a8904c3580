import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { translate } from 'app/i18n/translate'
import { iconToWords, withCount } from 'app/utils/text'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { CountBadge } from '../../count-badge'
import { BACK_ARROW } from '../header/header.styles'
import { Icon, type IconProps } from '../icon'
import { Text } from '../text'
import { boxes, texts } from './header-control-button.styles'

interface HeaderControlButtonProps {
  type?: keyof typeof texts
  icon?: IconProps['icon']
  size?: number
  iconColor?: IconProps['color']
  iconStyle?: IconProps['style']
  text?: string
  textStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
  onPress?: () => void
  disabled?: boolean
  /** The badge's count; hidden at 0. */
  alertNumber?: number
  accessibilityLabel?: string
  testID?: string
}

export const HeaderControlButton = ({
  type = 'default',
  icon,
  size = icon === 'back' ? BACK_ARROW.size : undefined,
  iconColor = icon === 'back' ? BACK_ARROW.color : undefined,
  iconStyle,
  text,
  textStyle,
  style,
  onPress,
  disabled,
  alertNumber = 0,
  accessibilityLabel = text || !icon ? undefined : icon === 'back' ? translate('common.back') : iconToWords(icon),
  testID,
}: HeaderControlButtonProps) => (
  <PressableOpacity
    {...{ onPress, disabled }}
    hitSlop={10}
    accessibilityLabel={withCount(accessibilityLabel, alertNumber)}
    testID={testID}
    style={[boxes.common, boxes[type], style]}
  >
    <CountBadge count={alertNumber} testID={testID && `${testID}.TouchOP`} />
    {icon ? (
      <Icon icon={icon} size={size} color={iconColor} style={iconStyle} testID={testID && `${testID}.Icon`} />
    ) : null}
    {text ? (
      <Text
        text={text}
        maxFontSizeMultiplier={1.15}
        style={[texts[type], textStyle]}
        testID={testID && `${testID}.Text`}
      />
    ) : null}
  </PressableOpacity>
)
