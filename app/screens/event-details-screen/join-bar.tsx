import { Button } from 'app/design-system/components/atoms/button'
import { EdgeFade } from 'app/design-system/components/atoms/edge-gradient'
import { goToEventRequirementsScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { IS_IOS } from 'app/platform/constants'
import { palette } from 'app/theme/design-system'
import { StyleSheet, View } from 'react-native'

interface JoinBarProps {
  event: Event
  onHeight: (height: number) => void
}

/** Lies over the end of the tab. */
export const JoinBar = ({ event, onHeight }: JoinBarProps) => (
  <View style={styles.bar} onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}>
    <EdgeFade size={25} style={styles.fade} />
    <Button
      tx="eventDetails.join"
      preset="round_small"
      onPress={() => {
        if (!event.isLoadingJoin) goToEventRequirementsScreen(null, { eventId: event.id })
      }}
    />
  </View>
)

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    paddingTop: 10,
    paddingBottom: IS_IOS ? 28 : 20,
    backgroundColor: palette.white,
  },
  fade: { bottom: '100%' },
})
