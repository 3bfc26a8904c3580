import tempProfilePic from 'app/assets/temp-profile-pic.png'
import { UserAvatar } from 'app/design-system/components/atoms/avatar'
import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { type TxKey, translate } from 'app/i18n/translate'
import { iconToWords } from 'app/utils/text'
import { type ReactNode, useState } from 'react'
import { type ImageStyle, type StyleProp, type TextStyle, View } from 'react-native'
import { Button } from '../button'
import { Icon, type IconName } from '../icon'
import { Text } from '../text'
import { BACK_ARROW, IMAGE_SIZE, styles } from './header.styles'

export interface HeaderControlProps {
  onPress?: () => void
  disabled?: boolean
  imageSrc?: ImageSource
  /** Style of the picture or icon. */
  imageStyle?: StyleProp<ImageStyle>
  icon?: IconName
  tx?: TxKey
  text?: string
  /** Ignored while disabled. */
  textStyle?: StyleProp<TextStyle>
  component?: ReactNode
  /** Test ID of the empty box that is shown when there is no control. */
  buttonTestID?: string
  buttonAccessibilityLabel?: string
}

type Props = HeaderControlProps & { profilePicUri?: string | null; altLetter?: string }

/** The control at one end of the header. Shows the first content that is given. */
export function HeaderControl({ onPress, disabled = false, imageStyle, buttonAccessibilityLabel, ...content }: Props) {
  const { profilePicUri, altLetter, icon, tx, text, textStyle, component, buttonTestID } = content
  const [imageSrc, setImageSrc] = useState(content.imageSrc)
  const pressable = { onPress, disabled }

  if (profilePicUri) {
    return (
      <PressableOpacity {...pressable} hitSlop={10} accessibilityLabel={buttonAccessibilityLabel ?? altLetter}>
        <UserAvatar size={IMAGE_SIZE} source={profilePicUri} username={altLetter} />
      </PressableOpacity>
    )
  }
  if (imageSrc) {
    return (
      <PressableOpacity {...pressable} hitSlop={10} accessibilityLabel={buttonAccessibilityLabel}>
        <Image source={imageSrc} onError={() => setImageSrc(tempProfilePic)} style={[styles.image, imageStyle]} />
      </PressableOpacity>
    )
  }
  if (icon) {
    const label = icon === 'back' ? translate('common.back') : iconToWords(icon)
    return (
      <Button {...pressable} preset="link" hitSlop={20} accessibilityLabel={buttonAccessibilityLabel ?? label}>
        <Icon icon={icon} {...(icon === 'back' && BACK_ARROW)} style={imageStyle} />
      </Button>
    )
  }
  if (!tx && !text) return component ?? <View testID={buttonTestID} style={styles.placeholder} />
  return (
    <PressableOpacity {...pressable} hitSlop={20}>
      <Text tx={tx} text={text} numberOfLines={1} style={[styles.text, disabled ? styles.disabled : textStyle]} />
    </PressableOpacity>
  )
}
