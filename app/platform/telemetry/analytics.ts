import { Heap } from '@heap/heap-react-native-bridge'
import { getAnalytics, logScreenView, setUserId, setUserProperties } from '@react-native-firebase/analytics'
import type { Analytics, AnalyticsEvent } from './analytics.types'

let started = ''

const track = (event: AnalyticsEvent) => {
  const { name, payload } = typeof event === 'string' ? { name: event } : event
  if (started) void Heap.track(name, JSON.parse(JSON.stringify(payload ?? {}))) // drops undefined values
}

export const {
  heapInit,
  trackHeapEvent,
  trackScreenView,
  heapSetUser,
  heapResetUser,
  heapAddEventProperty,
  setAudienceUser,
}: Analytics = {
  heapInit(projectId) {
    if (!projectId || projectId === started) return
    started = projectId
    Heap.startRecording(projectId, {})
  },
  trackHeapEvent: track,
  trackScreenView(path) {
    logScreenView(getAnalytics(), { screen_name: path, screen_class: path }).catch(() => {})
    track({ name: 'screen_view', payload: { screen_path: path } })
  },
  heapSetUser({ id, username }) {
    if (!started) return
    Heap.identify(id)
    Heap.addUserProperties({ username })
  },
  heapResetUser() {
    if (started) Heap.resetIdentity()
  },
  heapAddEventProperty(properties) {
    if (started) Heap.addEventProperties(properties)
  },
  async setAudienceUser(user) {
    await setUserId(getAnalytics(), user?.id ?? null)
    if (user) await setUserProperties(getAnalytics(), { username: user.username, admin: String(user.admin) })
  },
}
