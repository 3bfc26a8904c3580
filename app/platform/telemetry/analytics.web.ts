import type { Analytics } from './analytics.types'

/** No-op: the service records phones only. */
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
