import type { TextOrTx } from 'app/i18n/translate'
import { type ColorKeyOrValue, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { FontPreset } from 'app/theme/typography'
import type { ComponentType, ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon, type IconKey } from '../../atoms/icon'
import { PressableOpacity } from '../../atoms/pressable-opacity'
import { Text } from '../../atoms/text'
import { NavBarBackButton, NavBarNotifications, NavBarSocialSideBar, NavBarUserAvatar } from './accessories'

const accessories = {
  user_avatar: NavBarUserAvatar,
  back_button: NavBarBackButton,
  notifications: NavBarNotifications,
  social_side_bar: NavBarSocialSideBar,
} satisfies Record<string, ComponentType<{ onPress?: () => void }>>

export type NavBarPreset = keyof typeof accessories

/** One end of the bar. Shows the first that is given: preset, component, icon, text. */
export type SlotProps = TextOrTx & {
  preset?: NavBarPreset
  component?: ReactNode
  icon?: IconKey
  iconSize?: number
  iconColor?: ColorKeyOrValue
  textColor?: string
  textFontPreset?: FontPreset
  textStyle?: StyleProp<TextStyle>
  /** Style of the box around the content; like `disabled` it has no effect on a preset. */
  style?: StyleProp<ViewStyle>
  disabled?: boolean
  /** Accessibility label, where no text says it. */
  accessibilityLabel?: string
  testID?: string
}

type Placed = SlotProps & {
  side: 'left' | 'right'
  /** Overrides a preset's own action. */
  onPress?: () => void
  promptBeforeGoingBack?: boolean
}

export function Slot({ preset, side, onPress, promptBeforeGoingBack, style, disabled, ...content }: Placed) {
  if (preset === 'back_button') return <NavBarBackButton {...{ onPress, promptBeforeGoingBack }} />
  const Accessory = preset && accessories[preset]
  if (Accessory) return <Accessory onPress={onPress} />

  const hasIcon = !content.component && content.icon
  const box = [style, hasIcon && outerMargin[side]]
  if (!onPress) return <View style={box}>{drawContent(content)}</View>
  return (
    <PressableOpacity
      hitSlop={30}
      onPress={onPress}
      disabled={disabled}
      style={box}
      accessibilityLabel={content.accessibilityLabel}
    >
      {drawContent(content)}
    </PressableOpacity>
  )
}

const drawContent = ({
  component,
  icon,
  iconSize = 24,
  iconColor = 'grey',
  tx,
  txOptions,
  text,
  textColor = palette.iOSSystemBlue,
  textFontPreset,
  textStyle,
}: SlotProps) => {
  if (component) return component
  if (icon) return <Icon icon={icon} size={iconSize} color={iconColor} />
  if (!tx && !text) return null
  return <Text {...{ tx, txOptions, text }} fontPreset={textFontPreset} style={[{ color: textColor }, textStyle]} />
}

const outerMargin = { left: { marginLeft: moderateScale(10) }, right: { marginRight: moderateScale(10) } }
