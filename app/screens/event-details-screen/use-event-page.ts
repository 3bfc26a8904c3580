import { useNavigation } from '@react-navigation/native'
import { useEventClock } from 'app/components/use-event-clock'
import { useLoad } from 'app/components/use-load'
import { useStores } from 'app/models/root-store/root-store-context'
import { wait } from 'app/utils/wait'
import { useRef } from 'react'

const TRIES = 3
/** Milliseconds before the first retry. Later ones wait longer, to spare a struggling server. */
const PAUSE = 1000

/** Loads the event each time the page is shown. Retries timeouts, a few times. */
export function useEventPage(eventId: string) {
  const { eventStore } = useStores()
  const navigation = useNavigation()
  const latest = useRef(0)
  const event = eventStore.getEvent(eventId)

  const fetchEvent = async () => {
    latest.current++
    const load = latest.current
    for (let attempt = 1; ; attempt++) {
      const result = await (eventStore.getEvent(eventId)?.fetchEvent() ?? eventStore.fetchEvent(eventId))
      if (result.kind !== 'timeout' || attempt === TRIES) return result
      await wait(PAUSE * attempt)
      if (load !== latest.current || !navigation.isFocused()) return { kind: 'stale' }
    }
  }
  const { isGone, state, reload } = useLoad(fetchEvent)
  useEventClock(event)
  return { event, isGone, state, reload }
}
