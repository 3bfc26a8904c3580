import type { ImageStyle, StyleProp } from 'react-native'
import type { ImageSource, OptimizationParams } from './convert-source'

export interface PhotoProps {
  source: ImageSource
  /** The displayed size. */
  optimizationParams: OptimizationParams
  /** "cover" by default. */
  resizeMode?: 'cover' | 'contain'
  /** Without it, the picture is hidden from screen readers. */
  accessibilityLabel?: string
  style?: StyleProp<ImageStyle>
}
