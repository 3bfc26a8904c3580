import type { ImageStyle, StyleProp } from 'react-native'
import type { ImageSource, OptimizationParams } from './convert-source'

export interface PhotoProps {
  source: ImageSource
  /** The displayed size. */
  optimizationParams: OptimizationParams
  /** "cover" by default. */
  resizeMode?: 'cover' | 'contain'
  /** Silent without. */
  accessibilityLabel?: string
  style?: StyleProp<ImageStyle>
}
