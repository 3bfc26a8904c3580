import { ScreenContext } from 'app/components/screen/screen-context'
import { Video } from 'app/components/video'
import { Image } from 'app/design-system/components/atoms/image'
import { TolvaCarousel } from 'app/design-system/components/molecules/tolva-carousel'
import type { Event } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import { useTimer } from 'app/utils/use-timer'
import { use, useEffect } from 'react'

interface Props {
  media: Event['spotlightMedia'][number][]
  size: { width: number; height: number }
}

/** Milliseconds until a video on a new page plays. */
const SETTLING = 500

/** Pictures and videos of the event; the visible video plays. */
export function EventFeaturedMediaCarousel({ media, size }: Props) {
  const { contentStore } = useStores()
  const { key } = use(ScreenContext)
  const settling = useTimer()
  const play = (index: number) => contentStore.setPlayingMediaId(key, media[index]?.id ?? '')
  useEffect(() => play(0), [])

  return (
    <TolvaCarousel
      {...size}
      onIndexChanged={(index) => settling.start(() => play(index), SETTLING)}
      frames={media.map(({ id, type, media_url, thumbnail_img_url, width_original, height_original }) =>
        type === 'video' ? (
          <Video
            key={id}
            id={id}
            videoUrl={media_url}
            thumbnailImageUrl={thumbnail_img_url}
            width={width_original}
            height={height_original}
            containerWidth={size.width}
            containerHeight={size.height}
            resizeMode="cover"
          />
        ) : (
          <Image
            key={id}
            source={media_url}
            optimizationParams={{ width: size.width }}
            resizeMode="cover"
            style={size}
          />
        ),
      )}
    />
  )
}
