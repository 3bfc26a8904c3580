import MaskedView from '@react-native-masked-view/masked-view'
import { palette } from 'app/theme/design-system'
import { LinearGradient } from 'expo-linear-gradient'
import { Text } from './text'
import type { TextGradientProps } from './text-gradient.types'

/** A text filled with a gradient. */
export const TextGradient = ({
  colors = [palette.black, palette.black],
  isVertical = false,
  ...text
}: TextGradientProps) => (
  <MaskedView maskElement={<Text {...text} />}>
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={isVertical ? { x: 0, y: 1 } : { x: 1, y: 0 }}>
      <Text {...text} style={[text.style, { opacity: 0 }]} />
    </LinearGradient>
  </MaskedView>
)
