import { Heap } from '@heap/heap-react-native-bridge'
import type { Analytics } from './analytics.types'

let started = ''

export const { heapInit, trackHeapEvent, heapSetUser, heapResetUser, heapAddEventProperty }: Analytics = {
  heapInit(projectId) {
    if (!projectId || projectId === started) return
    started = projectId
    Heap.startRecording(projectId, {})
  },
  trackHeapEvent(event) {
    const { name, payload } = typeof event === 'string' ? { name: event } : event
    if (started) void Heap.track(name, JSON.parse(JSON.stringify(payload ?? {}))) // without the absent values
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
}
