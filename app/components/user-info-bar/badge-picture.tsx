import { Image } from 'app/design-system/components/atoms/image'
import { useState } from 'react'
import { View } from 'react-native'
import { Skeleton } from '../skeleton'
import { styles } from './user-info-bar.styles'

interface BadgePictureProps {
  uri: string
  /** Covers the space until the picture has loaded. */
  showsPlaceholder: boolean
}

export function BadgePicture({ uri, showsPlaceholder }: BadgePictureProps) {
  const [isLoading, setIsLoading] = useState(true)
  return (
    <View>
      <Image source={{ uri }} onLoad={() => setIsLoading(false)} style={styles.badge} />
      {isLoading && showsPlaceholder ? <Skeleton style={styles.placeholder} /> : null}
    </View>
  )
}
