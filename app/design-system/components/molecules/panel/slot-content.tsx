import { iconToWords } from 'app/utils/text'
import type { ReactNode } from 'react'
import { type ImageStyle, type Insets, type StyleProp, View, type ViewStyle } from 'react-native'
import { Icon, type IconKey } from '../../atoms/icon'
import { Image, type ImageSource } from '../../atoms/image'
import { PressableOpacity } from '../../atoms/pressable-opacity'

/** Shows the first that is given: picture, icon, component. */
export type Slot = {
  imgSource?: ImageSource | null
  imgSize?: number
  imgStyle?: StyleProp<ImageStyle>
  icon?: IconKey
  iconSize?: number
  iconStyle?: StyleProp<ImageStyle>
  /** Makes only the icon pressable. */
  iconOnPress?: () => void
  iconHitSlop?: number | Insets
  component?: ReactNode
  containerStyle?: StyleProp<ViewStyle>
}

export function SlotContent({ style, ...slot }: Slot & { style: ViewStyle }) {
  const content = contentOf(slot)
  return content ? <View style={[style, slot.containerStyle]}>{content}</View> : null
}

const contentOf = ({
  imgSource,
  imgSize = 50,
  imgStyle,
  icon,
  iconSize = 14,
  iconStyle,
  iconOnPress,
  iconHitSlop,
  component,
}: Slot) => {
  if (imgSource) return <Image source={imgSource} style={[{ width: imgSize, height: imgSize }, imgStyle]} />
  if (!icon) return component
  const picture = <Icon icon={icon} size={iconSize} style={iconStyle} />
  if (!iconOnPress) return picture
  return (
    <PressableOpacity onPress={iconOnPress} hitSlop={iconHitSlop} accessibilityLabel={iconToWords(icon)}>
      {picture}
    </PressableOpacity>
  )
}
