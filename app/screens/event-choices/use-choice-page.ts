import type { Result } from 'app/api/result'
import { useLoadOnFocus } from 'app/components/use-load-on-focus'
import type { Event } from 'app/models/event-store/event'
import type { Stale } from 'app/models/helpers/ask'
import { useStores } from 'app/models/root-store/root-store-context'
import type { LoadState } from 'app/utils/use-loading'
import { useState } from 'react'

/** Loads the options each time the page is shown, after the event itself where a link led straight here. */
export function useChoicePage(eventId: string, fetchOptions: (event: Event) => Promise<Result | Stale>) {
  const { eventStore } = useStores()
  const [state, setState] = useState<LoadState>('pending')
  const { isGone, reload } = useLoadOnFocus(async () => {
    setState('pending')
    let result: Result | Stale = eventStore.getEvent(eventId) ? { kind: 'ok' } : await eventStore.fetchEvent(eventId)
    const event = eventStore.getEvent(eventId)
    if (event) result = await fetchOptions(event)
    if (result.kind !== 'stale') setState(result.kind === 'ok' ? 'done' : 'error')
    return result
  })
  return { event: eventStore.getEvent(eventId), isGone, state, reload }
}
