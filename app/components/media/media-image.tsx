import { DoublePress } from 'app/design-system/components/atoms/double-press'
import { Photo } from 'app/design-system/components/atoms/image'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { sharedStyle } from 'app/theme/shared-style'
import { nearestAspectRatio, SUPPORTED_IMAGE_ASPECT_RATIOS } from 'app/utils/aspect-ratio'
import { observer } from 'mobx-react-lite'
import type { MediaBodyProps } from './generic-media.types'
import { useOpenComments } from './use-open-comments'

export const MediaImage = observer(function MediaImage({
  item,
  onDoublePress,
  onLongPress,
  markViewed,
  disableTouches,
  disableComments,
  mediaBorderRadius,
}: MediaBodyProps) {
  const openComments = useOpenComments()
  const { width, height } = item.dimensions

  const open = () => {
    if (disableTouches) return
    markViewed?.()
    if (disableComments || item.commenting_disabled === 1) return
    openComments('user-media', item.id)
  }
  return (
    <DoublePress onPress={open} onDoublePress={onDoublePress} onLongPress={onLongPress}>
      <Photo
        source={item.media_url ?? ''}
        optimizationParams={fullWidth}
        style={sharedStyle({
          width: '100%',
          aspectRatio: nearestAspectRatio(width, height, SUPPORTED_IMAGE_ASPECT_RATIOS, 1),
          borderRadius: mediaBorderRadius ? 10 : 0,
          backgroundColor: palette.passiveGrey, // until the picture is there
        })}
      />
    </DoublePress>
  )
})

const fullWidth = { width: PICTURE_WIDTH }
