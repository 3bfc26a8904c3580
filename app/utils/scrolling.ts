import { useSyncExternalStore } from 'react'

/** Milliseconds after the last scroll. */
const REST = 200

let timer: ReturnType<typeof setTimeout> | undefined
let lastScroll = 0
const listeners = new Set<() => void>()
const tell = () => {
  for (const listener of listeners) listener()
}

const stopLater = () => {
  const left = lastScroll + REST - performance.now()
  timer = left > 0 ? setTimeout(stopLater, left) : undefined
  if (!timer) tell()
}

/** For lists, at each scroll. */
export const noteScroll = () => {
  lastScroll = performance.now()
  if (timer) return
  timer = setTimeout(stopLater, REST)
  tell()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Ornaments hold still while a list in a browser scrolls: whatever moves costs every frame. */
export const useIsScrolling = () => useSyncExternalStore(subscribe, () => timer !== undefined)
