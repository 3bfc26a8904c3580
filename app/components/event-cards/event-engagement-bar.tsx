import { EngagementBar } from 'app/components/media/engagement-bar'
import type { Event, SaveSource } from 'app/models/event-store/event'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { useSaveEvent } from './use-save-event'

/** Applause, comments, share and save below a large card. */
export const EventEngagementBar = observer(function EventEngagementBar({
  event,
  source,
}: {
  event: Event
  source: SaveSource
}) {
  const { mediaStore } = useStores()
  const toggleSaved = useSaveEvent(event, source)
  if (!event.engagementData) return null
  return (
    <EngagementBar
      engagementData={event.engagementData}
      showShare
      shareOnPress={() => void mediaStore.share({ share_type: 'event', data: { event_id: event.id } })}
      showSave
      hasUserSaved={event.displaySaved}
      name={event.name}
      saveOnPress={() => void toggleSaved()}
    />
  )
})
