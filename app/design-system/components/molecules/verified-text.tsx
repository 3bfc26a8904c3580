import { Box } from 'app/platform/views/box'
import type { ColorKeyOrValue } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { FONT_PRESETS } from 'app/theme/typography'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Icon } from '../atoms/icon'
import { PressableOpacity } from '../atoms/pressable-opacity'
import { Text, type TextProps } from '../atoms/text'

type VerifiedTextProps = TextProps & {
  verified?: boolean | null
  centered?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** The badge scales with its font size. */
  textStyle?: StyleProp<TextStyle>
  verifiedIconColor?: ColorKeyOrValue
}

/** A name with a badge when verified. */
export function VerifiedText({
  verified = false,
  centered = false,
  onPress,
  containerStyle,
  textStyle,
  numberOfLines = 1,
  fontPreset,
  verifiedIconColor = 'tolvaBlue',
  ...text
}: VerifiedTextProps) {
  const size = StyleSheet.flatten(textStyle)?.fontSize ?? (fontPreset ? FONT_PRESETS[fontPreset].size : 15)
  const badge = Math.floor(moderateScale(size) * 0.75) // phones draw icons in whole sizes only
  const room = verified ? moderateScale(size + 5) : 0
  // A single word would be broken in the middle.
  const lines = text.text && !/\s/.test(text.text.trim()) ? Math.min(numberOfLines, 1) : numberOfLines

  const content = (
    <>
      <Text
        textBreakStrategy="simple"
        fontPreset={fontPreset}
        numberOfLines={lines}
        {...text}
        style={[styles.text, text.style ?? textStyle]}
      />
      {verified ? (
        // Positioned absolutely, so that a centred name stays in the middle.
        <Icon
          icon="verified"
          color={verifiedIconColor}
          size={badge}
          moderateScale={false}
          containerStyle={sharedStyle({ marginLeft: GAP, marginRight: -badge - GAP })}
        />
      ) : null}
    </>
  )
  return (
    <Box
      style={[
        styles.row,
        centered && styles.centered,
        containerStyle,
        sharedStyle({ paddingRight: room, paddingLeft: centered ? room : 0 }),
      ]}
    >
      {onPress ? (
        <PressableOpacity onPress={onPress} style={styles.name}>
          {content}
        </PressableOpacity>
      ) : verified ? (
        <Box style={styles.name}>{content}</Box>
      ) : (
        content
      )}
    </Box>
  )
}

const GAP = moderateScale(4)

const styles = StyleSheet.create({
  /** Not `flex: 1`: on phones that would win over a `flexBasis` in `containerStyle`. */
  row: { flexGrow: 1, flexShrink: 1, flexBasis: '0%', flexDirection: 'row', alignItems: 'center' },
  centered: { justifyContent: 'center' },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  /** Browsers would keep a long word whole, and let it stick out. */
  text: { flexShrink: 1, minWidth: 0 },
})
