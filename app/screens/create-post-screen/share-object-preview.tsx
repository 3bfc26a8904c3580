import type { ShareObject } from 'app/api/records/share-object'
import { EventShareCard } from 'app/components/media'
import { MatchCard } from 'app/components/media/match-card'
import { useLoad } from 'app/components/use-load'
import { ListEnd } from 'app/design-system/components/molecules/list-state'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { View } from 'react-native'

/** The card of an event or a match that a post shares. */
export const ShareObjectPreview = observer(function ShareObjectPreview({ shareObject }: { shareObject: ShareObject }) {
  const { eventStore, mediaStore } = useStores()
  const eventId = shareObject.share_type === 'event' ? (shareObject.data.event_id ?? '') : ''
  const event = eventStore.getEvent(eventId)
  const { state, reload } = useLoad(
    async () => (eventId ? eventStore.fetchEvent(eventId) : mediaStore.fetchSDUIForShareObject(shareObject)),
    { once: true },
  )

  // Until loading is done, the store may hold the card of another match.
  const match = eventId || state !== 'done' ? null : mediaStore.shareObjectSDUI
  return (
    <View style={{ margin: moderateScale(20) }}>
      {event ? <EventShareCard event={event} mediaBorderRadius /> : null}
      {match ? <MatchCard node={match} /> : null}
      {event || match ? null : <ListEnd state={state} onRetry={reload} />}
    </View>
  )
})
