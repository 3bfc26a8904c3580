import type { Prefixed } from 'app/design-system/prefixed-props'
import type { ImageStyle, StyleProp, ViewStyle } from 'react-native'
import type { IconKey, IconProps } from '../../atoms/icon'
import type { ImageSource } from '../../atoms/image'
import type { TextProps } from '../../atoms/text'

export type ActionMenuText = Pick<
  TextProps,
  'text' | 'tx' | 'txOptions' | 'fontPreset' | 'fontFamily' | 'fontSize' | 'style' | 'numberOfLines'
>

export type ActionMenuIcon = Pick<IconProps, 'size' | 'color' | 'style' | 'containerStyle'>

/** One row of the menu. Its action closes the menu where needed. */
export type ActionMenuItemType = Prefixed<'title' | 'subTitle', ActionMenuText> &
  Prefixed<'leftIcon' | 'rightIcon', ActionMenuIcon> & {
    onPress?: () => void
    disabled?: boolean
    /** For choices: tells screen readers what the icon shows. */
    isSelected?: boolean
    leftIcon?: IconKey
    rightIcon?: IconKey
    leftImgSource?: ImageSource | null
    leftImgStyle?: StyleProp<ImageStyle>
    containerStyle?: StyleProp<ViewStyle>
  }
