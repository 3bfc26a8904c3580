import { EventJoinByChip } from 'app/components/event-cards/event-join-by-chip'
import { unpublishedBanner } from 'app/design-system/assets'
import { Image } from 'app/design-system/components/atoms/image'
import type { Event } from 'app/models/event-store/event'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { EventFeaturedMediaCarousel } from './event-featured-media-carousel'

/** The event's pictures, above the tabs. */
export const EventHeader = observer(function EventHeader({ event }: { event: Event }) {
  const { width } = usePageColumn()
  /** Whole pixels, or a line of the picture would stay in view above the tabs. */
  const size = { width, height: Math.round((width * 9) / 16) }
  // Other types are newer than this app.
  const media = event.spotlightMedia.filter(({ type }) => type === 'video' || type === 'image')
  return (
    <View>
      {media.length ? (
        <EventFeaturedMediaCarousel media={media} size={size} />
      ) : (
        <Image
          source={event.img_url}
          optimizationParams={{ width }}
          resizeMode="cover"
          style={[styles.picture, size]}
        />
      )}
      <EventJoinByChip event={event} containerStyle={styles.joinBy} />
      {event.published ? null : <Image source={unpublishedBanner} style={styles.banner} />}
    </View>
  )
})

const styles = StyleSheet.create({
  picture: { backgroundColor: palette.lightBlue },
  joinBy: { position: 'absolute', top: 10, left: 10 },
  banner: { position: 'absolute', right: 0, bottom: 18, width: 102, height: 28 },
})
