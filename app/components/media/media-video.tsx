import { Image } from 'app/design-system/components/atoms/image'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import { nearestAspectRatio, SUPPORTED_VIDEO_ASPECT_RATIOS } from 'app/utils/aspect-ratio'
import { observer } from 'mobx-react-lite'
import type { MediaBodyProps } from './generic-media.types'

/** A video's poster picture. */
export const MediaVideo = observer(function MediaVideo({ item, mediaBorderRadius }: MediaBodyProps) {
  const { width, height } = item.dimensions
  return (
    <Image
      source={item.thumbnail_img_url}
      optimizationParams={{ width: SCREEN_WIDTH }}
      resizeMode="cover"
      style={sharedStyle({
        width: '100%',
        aspectRatio: nearestAspectRatio(width, height, SUPPORTED_VIDEO_ASPECT_RATIOS, 16 / 9),
        backgroundColor: palette.black,
        borderRadius: mediaBorderRadius ? 10 : 0,
      })}
    />
  )
})
