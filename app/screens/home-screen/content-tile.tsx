import { BubbleText } from 'app/components/bubble-text'
import { Image, type ImageSource } from 'app/design-system/components/atoms/image'
import { PressableOpacity, type PressableOpacityProps } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

/** Width to height. */
const ratios: Partial<Record<string, number>> = { small: 4, medium: 2, large: 0.8 }
const places: Partial<Record<string, ViewStyle['justifyContent']>> = { center: 'center', bottom: 'flex-end' }

interface ContentTileProps extends Omit<PressableOpacityProps, 'style' | 'children'> {
  tileSize?: string
  title?: string | null
  subheader?: string | null
  textColor?: string | null
  imageSource?: ImageSource | null
  bubbleText?: string | null
  bubbleColor?: string | null
  bubbleTextColor?: string | null
  bubbleBorderColor?: string | null
  /** "top", "center" or "bottom". */
  textJustifyContent?: string
  style?: StyleProp<ViewStyle>
}

/** An editorial picture with a few words on it. */
export const ContentTile = ({
  tileSize = 'large',
  title,
  subheader,
  textColor,
  imageSource,
  bubbleText,
  bubbleColor,
  bubbleTextColor,
  bubbleBorderColor,
  textJustifyContent = 'top',
  accessibilityLabel,
  style,
  ...press
}: ContentTileProps) => {
  const color = textColor || palette.white
  const isSmall = tileSize === 'small'
  /** Keeps the text within the card, whose height is fixed. */
  const limits = { numberOfLines: isSmall ? 1 : 2, maxFontSizeMultiplier: 1.2 }
  return (
    <PressableOpacity
      {...press}
      testID={accessibilityLabel}
      style={[
        styles.card,
        isSmall && styles.small,
        { aspectRatio: ratios[tileSize] ?? 0.8, justifyContent: places[textJustifyContent] ?? 'flex-start' },
        style,
      ]}
    >
      {imageSource ? (
        <Image
          source={imageSource}
          optimizationParams={{ width: PICTURE_WIDTH }}
          resizeMode="cover"
          style={[StyleSheet.absoluteFill, styles.picture, !textColor && styles.behindWhite]}
        />
      ) : null}
      {subheader ? (
        <Text {...limits} text={subheader} fontFamily="medium" style={[styles.subheader, { color }]} />
      ) : null}
      {title ? <Text {...limits} text={title} fontFamily="bold" style={[styles.title, { color }]} /> : null}
      {bubbleText ? (
        <BubbleText
          {...{ bubbleText, bubbleColor, bubbleTextColor, bubbleBorderColor }}
          style={styles.bubble}
          testID={accessibilityLabel && `${accessibilityLabel}.Bubble`}
        />
      ) : null}
    </PressableOpacity>
  )
}

/** iPhones render no text shadow without an offset. */
const shadow = {
  textShadowColor: 'rgba(0, 0, 0, 0.35)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 6,
}

const styles = StyleSheet.create({
  card: {
    ...DROP_SHADOW_STYLE,
    width: '100%',
    alignItems: 'flex-start',
    padding: moderateScale(14),
    borderRadius: 13,
    backgroundColor: palette.white,
  },
  small: { paddingVertical: moderateScale(8) },
  picture: { borderRadius: 13 },
  /** Keeps white text readable until the picture has loaded. */
  behindWhite: { backgroundColor: palette.grey },
  subheader: { ...shadow, fontSize: moderateScale(14) },
  title: { ...shadow, fontSize: moderateScale(29), lineHeight: moderateScale(34) },
  bubble: { marginTop: 8 },
})
