import type { ShareObject } from 'app/api/records/share-object'
import { EventShareCard } from 'app/components/media'
import { MatchCard } from 'app/components/media/match-card'
import { LoadingView } from 'app/design-system/components/screen-layout'
import { useStores } from 'app/models/root-store/root-store-context'
import { moderateScale } from 'app/theme/scale'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'

/** The card of an event or a match that a post shares. */
export const ShareObjectPreview = observer(function ShareObjectPreview({ shareObject }: { shareObject: ShareObject }) {
  const { eventStore, mediaStore } = useStores()
  const [isLoading, setIsLoading] = useState(false)
  const eventId = shareObject.share_type === 'event' ? (shareObject.data.event_id ?? '') : ''
  const event = eventStore.getEvent(eventId)

  useEffect(() => {
    const isHeld = eventId && eventStore.getEvent(eventId)
    if (isHeld) return
    let isCurrent = true
    setIsLoading(true)
    const load = eventId ? eventStore.fetchEvent(eventId) : mediaStore.fetchSDUIForShareObject(shareObject)
    void load.then(() => isCurrent && setIsLoading(false))
    return () => {
      isCurrent = false
    }
  }, [shareObject, eventId, eventStore, mediaStore])

  return (
    <LoadingView
      loading={isLoading}
      flexDirection="column"
      style={{ minHeight: isLoading ? moderateScale(160) : 0, margin: moderateScale(20) }}
    >
      {eventId ? <EventShareCard event={event} mediaBorderRadius /> : null}
      {!eventId && mediaStore.shareObjectSDUI ? <MatchCard node={mediaStore.shareObjectSDUI} /> : null}
    </LoadingView>
  )
})
