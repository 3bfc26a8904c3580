import type { MatchHistoryRowRecord, SeparatedTextRecord } from 'app/api/records/server-driven-ui'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { Box } from 'app/platform/views/box'
import { Gradient } from 'app/platform/views/gradient'
import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'
import { Photo } from '../../atoms/image/photo'
import { nodeStyle, withDefaults } from '../../atoms/node-props'
import { SeparatedText } from '../../atoms/separated-text'
import { TolvaImage } from '../../atoms/tolva-image'
import { TolvaText } from '../../atoms/tolva-text'
import { TolvaComponent } from '../tolva-component'
import pgaCoursePlaceholder from './assets/pga23-course-placeholder.png'

/** A match in a history, as the server describes it. */
export const MatchHistoryRow = ({ data }: { data: MatchHistoryRowRecord }) => (
  <Box style={[styles.row, nodeStyle(data.containerStyle)]}>
    <Box style={StyleSheet.absoluteFill}>
      <Photo
        source={data.backgroundImage || pgaCoursePlaceholder}
        optimizationParams={{ width: PICTURE_WIDTH }}
        style={styles.background}
      />
    </Box>
    <Shade color={data.backgroundColor} />
    <TolvaComponent data={data.leftComponent} />
    {data.images?.map(({ size, ...image }, at) => (
      <TolvaImage key={at} data={withDefaults(squareOf(size ?? 30), image)} />
    ))}
    {data.leftText?.text || data.leftText?.tx ? <TolvaText data={withDefaults(MAIN, data.leftText)} /> : null}
    <Box style={styles.middle}>
      {data.middleColumn?.map((line, at) => (
        <SeparatedText key={at} data={withDefaults(LINE, line)} />
      ))}
    </Box>
    {data.rightComponent ? (
      <TolvaComponent data={data.rightComponent} />
    ) : (
      <Box style={styles.right}>
        <TolvaText data={withDefaults(FIGURE, data.rightText)} />
        {data.rightTextLabel ? <TolvaText data={withDefaults(LABEL, data.rightTextLabel)} /> : null}
      </Box>
    )}
  </Box>
)

/** Covers the picture except at its right end. Only six-digit hex colours can fade: others cover all of it. */
function Shade({ color = palette.black }: { color?: string | null }) {
  if (!color) return null
  const isHex = /^#[\da-f]{6}$/i.test(color)
  const clear = isHex ? makeAlpha(color, 0.2) : color
  return (
    <Gradient
      colors={[color, clear, clear]}
      locations={[0.5, 0.8, 1]}
      towards="right"
      style={StyleSheet.absoluteFill}
    />
  )
}

const squareOf = (side: number) => ({ style: { width: side, height: side } })

/** Limited, because each row must fit a whole match. */
const maxFontSizeMultiplier = 1.3
const MAIN = { fontPreset: 'CALLOUT_BOLD', color: palette.white, maxFontSizeMultiplier } as const
const FIGURE = { fontPreset: 'CALLOUT_MEDIUM', color: palette.white, maxFontSizeMultiplier } as const
const LABEL = { fontPreset: 'TINY_BOLD', color: makeAlpha(palette.white, 0.6), maxFontSizeMultiplier } as const
const LINE: SeparatedTextRecord = {
  textProps: { fontPreset: 'TINY_MEDIUM', color: palette.white, rightImage: { size: 15 }, maxFontSizeMultiplier },
  separator: { color: 'white' },
}

const styles = StyleSheet.create({
  row: {
    position: 'relative',
    zIndex: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(64),
    paddingVertical: moderateScale(10),
    paddingHorizontal: moderateScale(14),
    overflow: 'hidden',
  },
  /** The parent must have no padding: on phones, 100% wouldn't include it. */
  background: { width: '100%', height: '100%' },
  /** Takes the free width, which moves the next column to the end. */
  middle: { flex: 1, alignItems: 'flex-start', gap: moderateScale(2) },
  right: { alignItems: 'flex-end' },
})
