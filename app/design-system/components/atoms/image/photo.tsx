import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { Image } from './image'
import type { PhotoProps } from './photo.types'

/** A picture of a given size for lists; in browsers it is lighter than `Image`. */
export const Photo = ({ resizeMode = 'cover', style, ...props }: PhotoProps) => (
  <Image {...props} resizeMode={resizeMode} style={style as StyleProp<ImageStyle>} />
)
