import type { RatingBannerNode } from 'app/api/records/server-driven-ui'
import { Box } from 'app/platform/views/box'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { sharedStyle } from 'app/theme/shared-style'
import { getStyleForFontPreset } from 'app/theme/typography'
import { clamp } from 'app/utils/numbers'
import { StyleSheet } from 'react-native'
import { Text } from '../../atoms/text'

/** For each 5000 points: colour of bars and digits, background. */
const TIERS = [
  ['#b8c7d7', '#3a424b'],
  ['#89bbe6', '#2d4355'],
  ['#687de9', '#212a5a'],
  ['#bd6bfd', '#412157'],
  ['#e214f0', '#59005d'],
  ['#eb4a49', '#560b0c'],
  ['#ffd700', '#4c3900'],
] as const

/** "6," and "969" */
const ratingTexts = (rating: number) => {
  const thousands = Math.trunc(rating / 1000)
  if (!thousands) return ['', rating ? String(rating) : '--'] as const
  return [`${thousands},`, String(Math.abs(rating % 1000)).padStart(3, '0')] as const
}

/** A slanted badge, coloured by rank. */
export function TolvaCS2PremierRatingBanner({ data }: { data: RatingBannerNode }) {
  const rating = data.rating || 0
  const tier = clamp(Math.floor(rating / 5000), 0, TIERS.length - 1)
  const [color, backgroundColor] = TIERS[tier] ?? TIERS[0]
  const [thousands, rest] = ratingTexts(rating)
  const bar = [styles.bar, sharedStyle({ backgroundColor: color })]
  const digit = [styles.digit, sharedStyle({ color })]
  return (
    <Box role="img" aria-label={thousands + rest} style={[styles.badge, sharedStyle({ backgroundColor })]}>
      <Box style={bar} />
      <Box style={bar} />
      <Box style={styles.digits}>
        {thousands ? <Text text={thousands} style={digit} maxFontSizeMultiplier={1} /> : null}
        <Text text={rest} style={[digit, styles.small]} maxFontSizeMultiplier={1} />
      </Box>
    </Box>
  )
}

const font = getStyleForFontPreset('SUBBODY_BOLD')

const styles = StyleSheet.create({
  badge: {
    position: 'relative',
    flexDirection: 'row',
    width: 70,
    flexShrink: 1,
    padding: StyleSheet.hairlineWidth,
    transform: [{ skewX: '-10deg' }],
  },
  bar: { width: moderateScale(5), marginRight: moderateScale(2) },
  digits: { flex: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'flex-end', paddingVertical: 4 },
  digit: {
    ...font,
    textShadowColor: palette.black,
    textShadowOffset: { width: 0, height: 2 },
    textShadowRadius: 0.1, // with 0 Android draws none
  },
  small: { fontSize: font.fontSize * 0.8, lineHeight: font.lineHeight * 0.8 },
})
