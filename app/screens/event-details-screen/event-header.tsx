import { EventJoinByChip } from 'app/components/event-cards/event-join-by-chip'
import { unpublishedBanner } from 'app/design-system/assets'
import { Image } from 'app/design-system/components/atoms/image'
import type { Event } from 'app/models/event-store/event'
import { SCREEN_WIDTH } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { EventFeaturedMediaCarousel, HEADER_HEIGHT } from './event-featured-media-carousel'

/** The event's pictures, above the tabs. */
export const EventHeader = observer(function EventHeader({ event }: { event: Event }) {
  return (
    <View>
      {event.spotlightMedia.length ? (
        <EventFeaturedMediaCarousel media={event.spotlightMedia} />
      ) : (
        <Image
          source={event.img_url}
          optimizationParams={{ width: SCREEN_WIDTH }}
          resizeMode="cover"
          style={styles.picture}
        />
      )}
      <EventJoinByChip event={event} containerStyle={styles.joinBy} />
      {event.published ? null : <Image source={unpublishedBanner} style={styles.banner} />}
    </View>
  )
})

const styles = StyleSheet.create({
  picture: { width: '100%', height: HEADER_HEIGHT, backgroundColor: palette.lightBlue },
  joinBy: { position: 'absolute', top: 10, left: 10 },
  banner: { position: 'absolute', right: 0, bottom: 18, width: 102, height: 28 },
})
