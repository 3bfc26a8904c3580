import { Image, type ImageProps } from 'app/design-system/components/atoms/image'
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import wallpaper from './wallpaper.png'

interface WallpaperProps {
  backgroundImage?: ImageProps['source']
  style?: StyleProp<ImageStyle>
}

/** A background picture that fills its parent. */
export const Wallpaper = ({ backgroundImage, style }: WallpaperProps) => (
  <Image source={backgroundImage || wallpaper} resizeMode="stretch" style={[StyleSheet.absoluteFill, style]} />
)
