import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { color, spacing, themePalette } from 'app/theme'
import { moderateScale } from 'app/theme/scale'
import type { ReactNode } from 'react'
import { type ImageStyle, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Icon, type IconName, type IconProps } from './legacy/icon'
import { Text } from './legacy/text'

export interface IconPlateButtonProps {
  icon?: IconName
  iconSize?: number
  /** URL of a picture, in place of the icon. */
  image?: string | null
  /** An extra picture before the image or icon. */
  renderPicture?: () => ReactNode
  text?: string | null
  subText?: string | null
  showVerified?: boolean
  rightText?: string | null
  /** Shows the arrow on the right. */
  nextIcon?: boolean
  rightIcon?: IconName
  rightIconStyle?: IconProps['style']
  rightIconProps?: Omit<IconProps, 'icon' | 'style'>
  rightComponent?: ReactNode
  onPress?: () => void
  disabled?: boolean
  /** For selectable rows: tells screen readers what the icon shows. */
  isSelected?: boolean
  containerStyle?: StyleProp<ViewStyle>
  titleTextStyle?: StyleProp<TextStyle>
  subTitleTextStyle?: StyleProp<TextStyle>
  pictureStyle?: StyleProp<ImageStyle>
  testID?: string
}

/** A wide pressable row: picture and title on the left, extras on the right. */
export function IconPlateButton({
  icon,
  iconSize,
  image,
  renderPicture,
  text,
  subText,
  showVerified,
  rightText,
  nextIcon,
  rightIcon,
  rightIconStyle,
  rightIconProps,
  rightComponent,
  onPress,
  disabled = false,
  isSelected,
  containerStyle,
  titleTextStyle,
  subTitleTextStyle,
  pictureStyle,
  testID: base,
}: IconPlateButtonProps) {
  const testID = base && `${base}.IPB.${text ?? ''}.TO`
  return (
    <PressableOpacity
      disabled={disabled}
      aria-selected={isSelected}
      onPress={onPress}
      testID={testID}
      style={[styles.row, containerStyle]}
    >
      <View style={styles.left}>
        {renderPicture?.()}
        {image ? (
          <Image source={{ uri: image }} resizeMode="contain" style={[styles.image, pictureStyle]} />
        ) : icon ? (
          <Icon icon={icon} size={iconSize} style={[styles.icon, pictureStyle]} />
        ) : null}
        <View style={styles.texts}>
          <View style={styles.titleRow}>
            <Text
              preset="title"
              text={text ?? ''}
              style={[styles.title, titleTextStyle]}
              testID={testID && `${testID}.Text`}
            />
            {showVerified ? <Icon icon="verifiedProfile" size={16} /> : null}
          </View>
          {subText ? <Text text={subText} style={[styles.subText, subTitleTextStyle]} /> : null}
        </View>
      </View>
      <View style={styles.right}>
        {rightText ? <Text preset="title" text={rightText} color={color.labelText} /> : null}
        {nextIcon ? <Icon icon="back" color={themePalette.transparentBlack} style={styles.next} /> : null}
        {rightIcon ? <Icon icon={rightIcon} style={rightIconStyle} {...rightIconProps} /> : null}
        {rightComponent}
      </View>
    </PressableOpacity>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing[3], gap: spacing[2] },
  left: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing[3] },
  image: { width: 40, height: 40 },
  icon: { width: 48, height: 48 },
  texts: { flexShrink: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: spacing[1] },
  title: { fontSize: moderateScale(17), fontWeight: 'normal', color: themePalette.black, flexShrink: 1, minWidth: 0 },
  subText: { fontSize: moderateScale(15), color: 'rgba(0, 0, 0, 0.6)' },
  right: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: spacing[2] },
  next: { height: moderateScale(12), transform: [{ rotate: '180deg' }] },
})
