import { TextButton } from 'app/design-system/components/atoms/text-button'
import { useSheetRef } from 'app/design-system/components/molecules/bottom-sheet'
import { navigate } from 'app/go-to/navigate'
import type { Event } from 'app/models/event-store/event'
import { moderateScale } from 'app/theme/scale'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CARD_WIDTH, CardRow } from './card-row'
import { EventActionMenu } from './event-action-menu'
import { EventThumbnailCard } from './event-thumbnail-card'

interface MyEventsSliderProps {
  events: readonly Event[]
  /** Ends the row with a link to all of the user's events. */
  hasMoreEvents?: boolean
  testID?: string
}

export function MyEventsSlider({ events, hasMoreEvents = false, testID }: MyEventsSliderProps) {
  const menu = useSheetRef()
  /** The event whose menu was opened last. */
  const [eventId, setEventId] = useState('')
  return (
    <>
      <CardRow
        data={events}
        testID="Events.MyEvents.FlatList"
        cardTestID="EventCardView"
        renderItem={(event) => (
          <EventThumbnailCard
            event={event}
            width={CARD_WIDTH}
            openMenu={() => {
              setEventId(event.id)
              menu.current?.present()
            }}
          />
        )}
        end={
          hasMoreEvents ? (
            <View testID={testID && `${testID}.ViewAll`} style={styles.viewAll}>
              <ViewAllEvents hitSlop={50} />
            </View>
          ) : null
        }
      />
      <EventActionMenu sheetRef={menu} eventId={eventId} showInviteFriend={false} />
    </>
  )
}

export const ViewAllEvents = ({ hitSlop }: { hitSlop: number }) => (
  <TextButton
    tx="eventsScreen.viewAll"
    hitSlop={hitSlop}
    testID="Events.MyEvents.ViewAll"
    onPress={() => navigate('myEventsScreen')}
  />
)

const styles = StyleSheet.create({ viewAll: { paddingHorizontal: moderateScale(50) } })
