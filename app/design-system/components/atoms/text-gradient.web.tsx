import { palette } from 'app/theme/design-system'
import type { TextStyle } from 'react-native'
import { Text } from './text'
import type { TextGradientProps } from './text-gradient.types'

export const TextGradient = ({
  colors = [palette.black, palette.black],
  isVertical = false,
  ...text
}: TextGradientProps) => {
  const backgroundImage = `linear-gradient(${[isVertical ? 'to bottom' : 'to right', ...colors].join()})`
  return <Text {...text} style={[text.style, { ...clipped, backgroundImage } as TextStyle]} />
}

const clipped = { backgroundClip: 'text', color: 'transparent' }
