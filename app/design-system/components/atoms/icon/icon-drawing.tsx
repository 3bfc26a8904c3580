import { Path, Svg } from 'app/platform/svg'
import { palette } from 'app/theme/design-system'
import type { IconDrawingProps } from './icon.types'

/** A picture in the size of its style. Without one it takes the space and shows nothing. */
export const IconDrawing = ({ picture, color, style, accessibilityLabel }: IconDrawingProps) => {
  const ink = color ?? picture?.fill ?? palette.black
  return (
    <Svg viewBox="0 0 24 24" style={[style]} accessibilityLabel={accessibilityLabel}>
      {picture?.outline ? (
        <Path d={picture.d} fill="none" stroke={ink} strokeWidth={0.8} strokeLinejoin="round" />
      ) : (
        <Path d={picture?.d} fill={ink} fillRule="evenodd" />
      )}
    </Svg>
  )
}
