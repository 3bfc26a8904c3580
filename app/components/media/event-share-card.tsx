import { EdgeFade } from 'app/design-system/components/atoms/edge-gradient'
import { Icon } from 'app/design-system/components/atoms/icon'
import { Photo } from 'app/design-system/components/atoms/image'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { Text } from 'app/design-system/components/atoms/text'
import { EventCountdownText } from 'app/design-system/components/molecules/countdown-text'
import { PICTURE_WIDTH } from 'app/platform/constants'
import { makeTransparent, palette } from 'app/theme/design-system'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface EventShareCardProps {
  event?: {
    name?: string | null
    gameName?: string | null
    img_url?: string | null
    start_timestamp?: Date | null
    end_timestamp?: Date | null
  } | null
  onPress?: () => void
  onLongPress?: () => void
  style?: StyleProp<ViewStyle>
  /** Rounded corners. */
  mediaBorderRadius?: boolean
}

/** An event as part of a post. */
export const EventShareCard = ({ event, onPress, onLongPress, style, mediaBorderRadius }: EventShareCardProps) =>
  event ? (
    <PressableOpacity
      onPress={onPress}
      onLongPress={onLongPress}
      style={[styles.card, mediaBorderRadius && styles.rounded, style]}
    >
      {event.img_url ? (
        <Photo
          source={event.img_url}
          optimizationParams={fullWidth}
          style={[StyleSheet.absoluteFill, styles.picture]}
        />
      ) : null}
      <EdgeFade size={125} startColor={makeTransparent(palette.black)} endColor={palette.black} />
      <View style={styles.veil}>
        {event.gameName ? <Text text={event.gameName} fontPreset="TINY_BOOK" color="white" /> : null}
        <Text text={event.name} fontPreset="CALLOUT_MEDIUM" color="white" numberOfLines={2} />
        <View style={styles.time}>
          <Icon icon="calendar" size={15} color="white" />
          <EventCountdownText event={event} fontPreset="TINY_BOOK" color="white" />
        </View>
      </View>
    </PressableOpacity>
  ) : null

const fullWidth = { width: PICTURE_WIDTH }

const styles = StyleSheet.create({
  card: { width: '100%', aspectRatio: 16 / 9, overflow: 'hidden' },
  rounded: { borderRadius: 10 },
  picture: { width: '100%', height: '100%' }, // browsers would use the picture's own size
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    alignItems: 'flex-start',
    gap: 4,
    padding: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  time: { flexDirection: 'row', alignItems: 'center', gap: 6 },
})
