import { Button } from 'app/design-system/components/atoms/button'
import { Text } from 'app/design-system/components/atoms/text'
import { TabScrollView } from 'app/design-system/components/molecules/collapsible-tab-view'
import { goToEventRequirementsScreen } from 'app/go-to'
import type { Event } from 'app/models/event-store/event'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { use } from 'react'
import { StyleSheet, View } from 'react-native'
import { EventDetailsScreenContext } from './event-details-context'

/** Results are for those who take part. */
export const UnjoinedResultsPlaceholder = observer(function UnjoinedResultsPlaceholder({ event }: { event?: Event }) {
  const { eventId } = use(EventDetailsScreenContext)
  const isOpen = !event?.eventJoinClosed
  return (
    <TabScrollView>
      <View style={styles.page}>
        <Text
          tx={isOpen ? 'eventDetails.notInThisEvent' : 'eventDetails.registrationClosed'}
          fontPreset="CALLOUT_BOLD"
          textAlign="center"
        />
        <Text
          tx={isOpen ? 'eventDetails.participantsOnly' : 'eventDetails.resultsParticipantsOnly'}
          fontPreset="SUBBODY_BOOK"
          textAlign="center"
        />
        {isOpen ? (
          <Button
            tx="eventDetails.join"
            preset="round_small"
            theme="primary"
            onPress={() => goToEventRequirementsScreen(null, { eventId })}
            style={styles.join}
          />
        ) : null}
      </View>
    </TabScrollView>
  )
})

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: moderateScale(16), paddingHorizontal: 20, paddingVertical: moderateScale(40) },
  join: { width: '50%' },
})
