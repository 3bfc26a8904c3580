import { Gradient } from 'app/platform/views/gradient'
import { makeTransparent, palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet } from 'react-native'

export type EdgeFadeProps = {
  position?: 'bottom' | 'right'
  /** Length of the fade. */
  size?: number
  /** Length of the fully opaque part at the edge. */
  bufferSize?: number
  startColor?: string
  endColor?: string
  style?: StyleProp<ViewStyle>
}

/** A gradient over an edge of its parent; touches pass through. */
export const EdgeFade = ({
  position = 'bottom',
  size = 50,
  bufferSize = 0,
  startColor = makeTransparent(palette.white),
  endColor = palette.white,
  style,
}: EdgeFadeProps) => {
  const isBottom = position === 'bottom'
  const length = moderateScale(size)
  return (
    <Gradient
      colors={[startColor, endColor]}
      locations={[0, Math.max(1 - bufferSize / size, 0)]}
      towards={position}
      style={[styles.fade, isBottom ? { left: 0, height: length } : { top: 0, width: length }, style]}
    />
  )
}

const styles = StyleSheet.create({ fade: { position: 'absolute', bottom: 0, right: 0, pointerEvents: 'none' } })
