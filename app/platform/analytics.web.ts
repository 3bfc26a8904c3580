import type { Analytics } from './analytics.types'

/** The service records phones only. */
const nothing = () => {}

export const { heapInit, trackHeapEvent, heapSetUser, heapResetUser, heapAddEventProperty }: Analytics = {
  heapInit: nothing,
  trackHeapEvent: nothing,
  heapSetUser: nothing,
  heapResetUser: nothing,
  heapAddEventProperty: nothing,
}
