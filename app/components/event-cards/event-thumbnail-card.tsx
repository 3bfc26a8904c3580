import { EdgeFade } from 'app/design-system/components/atoms/edge-gradient'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Image } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { EventCountdownText } from 'app/design-system/components/molecules/countdown-text'
import { goToEventDetailsScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { makeAlpha, makeTransparent, palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'
import { RewardButtonOverlay } from './button-overlay'

interface EventThumbnailCardProps {
  event: Event
  width: number
  openMenu: () => void
}

/** An event's picture with its name and time. A long press opens its menu. */
export const EventThumbnailCard = observer(function EventThumbnailCard({
  event,
  width,
  openMenu,
}: EventThumbnailCardProps) {
  return (
    <View>
      <PressableOpacity
        pressInDelay={100}
        pressInAnimationDuration={150}
        onPress={() => goToEventDetailsScreen(null, { eventId: event.id })}
        onLongPress={openMenu}
        style={[styles.card, { width, height: (width * 9) / 16 }]}
      >
        <Image
          source={event.img_url}
          optimizationParams={{ width }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <EdgeFade size={100} startColor={makeTransparent(palette.black)} endColor={palette.black} />
        <EventCountdownChip event={event} />
        <Text text={event.name} fontPreset="SUBBODY_MEDIUM" color="white" numberOfLines={2} style={styles.name} />
      </PressableOpacity>
      {event.hasRewardsRequiringAction ? <RewardButtonOverlay event={event} containerStyle={styles.reward} /> : null}
    </View>
  )
})

const EventCountdownChip = observer(({ event }: { event: Event }) =>
  event.hasEnded ? null : (
    <View style={styles.chip}>
      <Icon icon="time" size={16} color="white" />
      <EventCountdownText event={event} fontPreset="TINY_MEDIUM" color="white" />
    </View>
  ),
)

const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden', backgroundColor: palette.darkGrey },
  chip: {
    position: 'absolute',
    top: 10,
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: makeAlpha(palette.darkGrey, 0.75),
  },
  name: { position: 'absolute', left: 14, right: 14, bottom: 14 },
  reward: { top: -5, right: -5 },
})
