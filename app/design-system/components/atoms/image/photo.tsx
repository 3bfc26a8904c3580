import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { Image } from './image'
import type { PhotoProps } from './photo.types'

/** A remote picture in a frame: the light form for lists. */
export const Photo = ({ resizeMode = 'cover', style, ...props }: PhotoProps) => (
  <Image {...props} resizeMode={resizeMode} style={style as StyleProp<ImageStyle>} />
)
