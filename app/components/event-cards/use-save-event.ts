import { useConfirmationModal } from 'app/components/confirmation-modal'
import { showFailure } from 'app/dialogs/show-failure'
import type { Event, SaveSource } from 'app/models/event-store/event'

/** Saves or unsaves the event. The icon changes at once; the confirmation waits for the response. */
export function useSaveEvent(event: Event | undefined, source: SaveSource) {
  const showConfirmationModal = useConfirmationModal()
  return async () => {
    if (!event) return
    const result = await (event.displaySaved ? event.unsaveEvent(source) : event.saveEvent(source))
    if (result.kind === 'ok')
      showConfirmationModal({
        icon: 'checkLine',
        tx: event.displaySaved ? 'eventsScreen.eventSaved' : 'eventsScreen.eventUnsaved',
      })
    else showFailure(result)
  }
}
