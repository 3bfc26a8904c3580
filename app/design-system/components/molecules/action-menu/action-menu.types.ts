import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import type { IconProps } from '../../atoms/icon'
import type { ImageProps } from '../../atoms/image'
import type { TextProps } from '../../atoms/text'

/** One row of the menu. Its action closes the menu where it should. */
export interface ActionMenuItemType {
  onPress?: () => void
  disabled?: boolean
  titleText?: string
  titleTx?: TextProps['tx']
  titleTxOptions?: TextProps['txOptions']
  titleFontPreset?: TextProps['fontPreset']
  titleFontFamily?: TextProps['fontFamily']
  titleFontSize?: TextProps['fontSize']
  titleStyle?: StyleProp<TextStyle>
  titleNumberOfLines?: number
  subTitleText?: string
  subTitleTx?: TextProps['tx']
  subTitleTxOptions?: TextProps['txOptions']
  subTitleFontPreset?: TextProps['fontPreset']
  subTitleFontFamily?: TextProps['fontFamily']
  subTitleFontSize?: TextProps['fontSize']
  subTitleStyle?: StyleProp<TextStyle>
  subTitleNumberOfLines?: number
  leftIcon?: IconProps['icon']
  leftIconSize?: number
  leftIconColor?: IconProps['color']
  leftIconStyle?: IconProps['style']
  leftIconContainerStyle?: StyleProp<ViewStyle>
  rightIcon?: IconProps['icon']
  rightIconSize?: number
  rightIconColor?: IconProps['color']
  rightIconStyle?: IconProps['style']
  rightIconContainerStyle?: StyleProp<ViewStyle>
  leftImgSource?: ImageProps['source']
  leftImgStyle?: ImageProps['style']
  containerStyle?: StyleProp<ViewStyle>
}
