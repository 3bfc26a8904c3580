import { Announcement } from 'app/design-system/components/atoms/announcement'
import { Loader } from 'app/design-system/components/atoms/loader'
import { Text } from 'app/design-system/components/atoms/text'
import { CountdownTimer } from 'app/design-system/components/molecules/countdown-timer'
import type { Event } from 'app/models/event-store/event'
import { palette } from 'app/theme/design-system'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { StyleSheet, View } from 'react-native'

interface StartCountdownProps {
  event: Event
  onStart: () => void
}

export const StartCountdown = observer(function StartCountdown({ event, onStart }: StartCountdownProps) {
  return (
    <View style={[styles.band, styles.countdown]}>
      <CountdownTimer
        timestamp={event.start_timestamp}
        titleTx="eventResults.eventBeginsIn"
        onTimeExpired={onStart}
        containerStyle={styles.timer}
      />
    </View>
  )
})

export const SyncingBand = () => (
  <Announcement style={[styles.band, styles.syncing]}>
    <Text tx="eventResults.syncingPlayerData" fontPreset="SMALL_MEDIUM" color="white" />
    <Loader size={10} color={palette.white} />
  </Announcement>
)

const styles = StyleSheet.create({
  band: { alignItems: 'center', justifyContent: 'center', padding: moderateScale(12) },
  countdown: { backgroundColor: palette.passiveGrey },
  timer: { alignItems: 'center', gap: moderateScale(4) },
  syncing: { flexDirection: 'row', gap: moderateScale(8), backgroundColor: palette.cautionYellow },
})
