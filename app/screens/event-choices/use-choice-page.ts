import type { Result } from 'app/api/result'
import { useEventClock } from 'app/components/use-event-clock'
import { useLoad } from 'app/components/use-load'
import type { Event } from 'app/models/event-store/event'
import type { Stale } from 'app/models/helpers/call-api'
import { useStores } from 'app/models/root-store/root-store-context'

/** Loads the options each time the page is shown, and first the event if a link led straight here. */
export function useChoicePage(eventId: string, fetchOptions: (event: Event) => Promise<Result | Stale>) {
  const { eventStore } = useStores()
  const load = async () => {
    const found: Result | Stale = eventStore.getEvent(eventId) ? { kind: 'ok' } : await eventStore.fetchEvent(eventId)
    const event = eventStore.getEvent(eventId)
    return event ? fetchOptions(event) : found
  }
  const { isGone, state, reload } = useLoad(load)
  const event = eventStore.getEvent(eventId)
  useEventClock(event) // a choice becomes final as the event starts
  return { event, isGone, state, reload }
}
