import { sharedStyle } from 'app/theme/shared-style'
import type { ViewStyle } from 'react-native'
import { Box } from './box'
import type { GradientProps } from './gradient.types'

/** The library's own measures its box first, and is drawn twice: too much for each row of a list. */
export const Gradient = ({ colors, locations, towards, style }: GradientProps) => {
  const stops = colors.map((color, at) => `${color} ${100 * (locations[at] ?? 1)}%`)
  const gradient = { backgroundImage: `linear-gradient(to ${towards}, ${stops.join(', ')})` } as ViewStyle
  return <Box style={[style, sharedStyle(gradient)]} />
}
