import { Path, Svg } from 'app/platform/views/svg'
import { palette } from 'app/theme/design-system'
import type { IconDrawingProps } from './icon.types'

/** Draws a picture at its style's size. Without a picture it only takes the space. */
export const IconDrawing = ({ picture, color, style, accessibilityLabel, testID }: IconDrawingProps) => (
  <Svg viewBox="0 0 24 24" style={[style]} accessible={!!accessibilityLabel} {...{ accessibilityLabel, testID }}>
    <Path d={picture?.d} fill={color ?? picture?.fill ?? palette.black} fillRule="evenodd" />
  </Svg>
)
