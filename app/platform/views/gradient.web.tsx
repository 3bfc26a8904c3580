import { sharedStyle } from 'app/theme/shared-style'
import type { ViewStyle } from 'react-native'
import { Box } from './box'
import type { GradientProps } from './gradient.types'

/** The library's gradient measures its box first, and renders twice: too slow for each row of a list. */
export const Gradient = ({ colors, locations, towards, style }: GradientProps) => {
  const stops = colors.map((color, at) => `${color} ${100 * (locations[at] ?? 1)}%`)
  const gradient = { backgroundImage: `linear-gradient(to ${towards}, ${stops.join(', ')})` } as ViewStyle
  return <Box style={[style, sharedStyle(gradient)]} />
}
