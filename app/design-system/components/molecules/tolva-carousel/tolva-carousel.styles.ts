import { makeAlpha, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { StyleSheet } from 'react-native'

const CAROUSEL_BAR_VERTICAL_PADDING = moderateScale(5)
export const CAROUSEL_BAR_HORIZONTAL_PADDING = moderateScale(12)
export const CAROUSEL_DOT_MAX_SIZE = moderateScale(8)
export const CAROUSEL_DOT_MIN_SIZE = moderateScale(4)
export const CAROUSEL_DOT_SIZE_DIFFERENCE = CAROUSEL_DOT_MAX_SIZE - CAROUSEL_DOT_MIN_SIZE
/** The distance, in frames, at which a dot reaches its minimum size. */
export const CAROUSEL_DOT_SIZE_STEPS = 2
export const CAROUSEL_DOT_SPACING = moderateScale(15)

const BAR_HEIGHT = 2 * CAROUSEL_BAR_VERTICAL_PADDING + CAROUSEL_DOT_MAX_SIZE
/** The dot's layout size; it is scaled on screen. */
export const DOT_SIZE = 2

export const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  layer: {
    position: 'absolute',
    bottom: moderateScale(8),
    width: '100%',
    alignItems: 'center',
    pointerEvents: 'none',
  },
  bar: {
    height: BAR_HEIGHT,
    borderRadius: moderateScale(12),
    backgroundColor: makeAlpha(palette.black, 0.4),
    overflow: 'hidden',
  },
  dot: {
    position: 'absolute',
    top: (BAR_HEIGHT - DOT_SIZE) / 2,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: 1,
    backgroundColor: palette.white,
  },
})
