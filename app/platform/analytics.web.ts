import type { Analytics } from './analytics.types'

/** The service records phones only. */
const nothing = () => {}

export const {
  heapInit,
  trackHeapEvent,
  trackScreenView,
  heapSetUser,
  heapResetUser,
  heapAddEventProperty,
}: Analytics = {
  heapInit: nothing,
  trackHeapEvent: nothing,
  trackScreenView: nothing,
  heapSetUser: nothing,
  heapResetUser: nothing,
  heapAddEventProperty: nothing,
}
