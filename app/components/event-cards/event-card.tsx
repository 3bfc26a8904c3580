import { EngagementStatsNonInteractive } from 'app/components/media/engagement-stats-non-interactive'
import { unpublishedBanner } from 'app/design-system/assets'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { VerifiedText } from 'app/design-system/components/molecules/verified-text'
import { goToEventDetailsScreen } from 'app/go-to'
import type { Event, SaveSource } from 'app/models/event-store/event'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { RewardButtonOverlay, SaveButtonOverlay } from './button-overlay'
import { styles } from './event-card.styles'
import { EventEngagementBar } from './event-engagement-bar'
import { EventJoinByChip, hasJoinBy } from './event-join-by-chip'
import { EventStatusChip } from './event-status-chip'
import { EventGameRow, EventTimeRow } from './event-time-row'

interface EventCardProps {
  event: Event
  size?: 'large' | 'small'
  showSaveButton?: boolean
  source: SaveSource
}

export const EventCard = observer(function EventCard({
  event,
  size = 'large',
  showSaveButton = false,
  source,
}: EventCardProps) {
  const isLarge = size === 'large'
  return (
    <View style={styles.card}>
      <PressableOpacity
        pressInDelay={100}
        pressInAnimationDuration={150}
        onPress={() => goToEventDetailsScreen(null, { eventId: event.id })}
        style={isLarge && styles.closed}
      >
        <Image
          source={event.img_url}
          optimizationParams={{ width: isLarge ? PICTURE_WIDTH : PICTURE_WIDTH / 2 }}
          resizeMode="cover"
          style={styles.picture}
        />
        {event.published ? null : <DraftBanner />}
        {isLarge ? <LargeDetails event={event} /> : <SmallDetails event={event} />}
      </PressableOpacity>
      {showSaveButton ? (
        <SaveButtonOverlay event={event} source={source} />
      ) : event.hasRewardsRequiringAction ? (
        <RewardButtonOverlay event={event} />
      ) : null}
      {isLarge ? (
        <View style={styles.engagement}>
          <EventEngagementBar event={event} source={source} />
        </View>
      ) : null}
    </View>
  )
})

const DraftBanner = () => (
  <View style={styles.bannerFrame}>
    <Image source={unpublishedBanner} style={styles.banner} />
  </View>
)

const LargeDetails = observer(({ event }: { event: Event }) => (
  <>
    <View style={styles.chip}>
      {hasJoinBy(event) ? <EventJoinByChip event={event} /> : <EventStatusChip event={event} size="large" />}
    </View>
    <View style={[styles.details, styles.largeDetails]}>
      <Text text={event.name} fontFamily="medium" fontSize="callOut" numberOfLines={2} />
      <EventTimeRow event={event} />
      <EventGameRow event={event} />
    </View>
  </>
))

const SmallDetails = observer(({ event }: { event: Event }) => (
  <View style={styles.details}>
    <View style={styles.top}>
      <EventStatusChip event={event} size="small" />
      <EngagementStatsNonInteractive engagementData={event.engagementData} />
    </View>
    <View style={styles.smallDetails}>
      <Text text={event.name} fontFamily="medium" fontSize="small" numberOfLines={2} />
      {event.gameName ? <Text text={event.gameName} fontFamily="book" fontSize="tiny" numberOfLines={1} /> : null}
      <VerifiedText
        text={event.hostName}
        verified={event.hostVerified}
        fontPreset="TINY_BOOK"
        color="black"
        containerStyle={[styles.host, !event.gameName && styles.hostAlone]}
      />
    </View>
  </View>
))
