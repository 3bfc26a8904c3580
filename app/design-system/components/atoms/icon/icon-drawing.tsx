import { Path, Svg } from 'app/platform/svg'
import { palette } from 'app/theme/design-system'
import type { IconDrawingProps } from './icon.types'

/** A picture in the size of its style. Without one it takes the space and shows nothing. */
export const IconDrawing = ({ picture, color, style, accessibilityLabel, testID }: IconDrawingProps) => (
  <Svg viewBox="0 0 24 24" style={[style]} accessible={!!accessibilityLabel} {...{ accessibilityLabel, testID }}>
    <Path d={picture?.d} fill={color ?? picture?.fill ?? palette.black} fillRule="evenodd" />
  </Svg>
)
