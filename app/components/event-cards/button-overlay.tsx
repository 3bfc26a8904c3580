import { Icon } from 'app/design-system/components/atoms/icon'
import { PressableOpacity } from 'app/design-system/components/atoms/pressable-opacity'
import { goToEventDetailsScreen } from 'app/go-to'
import { translate } from 'app/i18n/translate'
import type { Event, SaveSource } from 'app/models/event-store/event'
import { DROP_SHADOW_STYLE, palette } from 'app/theme/design-system'
import { observer } from 'mobx-react-lite'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useSaveEvent } from './use-save-event'

const types = {
  reward_available: { icon: 'reward', fill: 'onlineGreen', color: 'white', labelTx: 'eventDetails.rewards' },
  save_event: { icon: 'bookmarkOutline', fill: 'white', color: 'black', labelTx: 'eventsScreen.saveEvent' },
  unsave_event: { icon: 'bookmarkFill', fill: 'white', color: 'tolvaBlue', labelTx: 'eventsScreen.unsaveEvent' },
} as const

interface ButtonOverlayProps {
  buttonOverlayType?: keyof typeof types | null
  buttonOverlayOnPress?: () => void
  /** The card's name, for screen readers. */
  name?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A round button on a card's picture. */
export function ButtonOverlay({ buttonOverlayType, buttonOverlayOnPress, name, containerStyle }: ButtonOverlayProps) {
  if (!buttonOverlayType) return null
  const { icon, fill, color, labelTx } = types[buttonOverlayType]
  return (
    <PressableOpacity
      hitSlop={15}
      accessibilityLabel={[translate(labelTx), name].filter(Boolean).join(': ')}
      onPress={buttonOverlayOnPress}
      style={[styles.circle, { backgroundColor: palette[fill] }, containerStyle]}
    >
      <Icon icon={icon} size={20} color={color} />
    </PressableOpacity>
  )
}

export const SaveButtonOverlay = observer(function SaveButtonOverlay({
  event,
  source,
}: {
  event: Event
  source: SaveSource
}) {
  const toggle = useSaveEvent(event, source)
  return (
    <ButtonOverlay
      buttonOverlayType={event.displaySaved ? 'unsave_event' : 'save_event'}
      buttonOverlayOnPress={() => void toggle()}
      name={event.name}
    />
  )
})

/** Opens the event's rewards, while the user has some to claim. */
export const RewardButtonOverlay = ({
  event,
  containerStyle,
}: {
  event: Event
  containerStyle?: StyleProp<ViewStyle>
}) => (
  <ButtonOverlay
    buttonOverlayType="reward_available"
    name={event.name}
    buttonOverlayOnPress={() => goToEventDetailsScreen(null, { eventId: event.id, initialInfoSection: 'rewards' })}
    containerStyle={containerStyle}
  />
)

const styles = StyleSheet.create({
  circle: {
    ...DROP_SHADOW_STYLE,
    position: 'absolute',
    top: 10,
    right: 10,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
  },
})
