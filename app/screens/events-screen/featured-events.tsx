import { EventCard } from 'app/components/event-cards/event-card'
import { Carousel } from 'app/design-system/components/atoms/carousel'
import type { Event } from 'app/models/event-store/event'
import { usePageColumn } from 'app/platform/window/use-page-column'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'

export const FeaturedEvents = ({ events }: { events: readonly Event[] }) => (
  <LinearGradient
    colors={[palette.white, palette.lightGrey]}
    style={[styles.band, events.length === 1 && styles.single]}
  >
    <Carousel
      data={events}
      itemWidth={usePageColumn().width}
      inactiveSlideOpacity={0.9}
      renderItem={({ item }) => (
        <View style={styles.slide}>
          <EventCard event={item} source="events-tab" />
        </View>
      )}
    />
  </LinearGradient>
)

const styles = StyleSheet.create({
  band: { paddingBottom: 15 },
  single: { paddingBottom: 25 },
  slide: { paddingHorizontal: moderateScale(20), paddingVertical: 5 },
})
