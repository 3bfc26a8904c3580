import type { Analytics } from './analytics.types'

/** No-op: the services record phones only. */
const nothing = () => {}

export const {
  heapInit,
  trackHeapEvent,
  trackScreenView,
  heapSetUser,
  heapResetUser,
  heapAddEventProperty,
  setAudienceUser,
}: Analytics = {
  heapInit: nothing,
  trackHeapEvent: nothing,
  trackScreenView: nothing,
  heapSetUser: nothing,
  heapResetUser: nothing,
  heapAddEventProperty: nothing,
  setAudienceUser: async () => {},
}
