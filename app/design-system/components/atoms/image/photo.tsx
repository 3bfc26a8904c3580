import type { ImageStyle } from 'expo-image'
import type { StyleProp } from 'react-native'
import { Image } from './image'
import type { PhotoProps } from './photo.types'

/** A remote picture that fills its frame: the light form for lists. */
export const Photo = ({ style, ...props }: PhotoProps) => (
  <Image {...props} resizeMode="cover" style={style as StyleProp<ImageStyle>} />
)
