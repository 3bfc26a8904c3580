import { useSyncExternalStore } from 'react'

/** Milliseconds without a scroll event after which a list counts as still. */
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

/** Lists call it on each scroll event. */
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

/** For pausing decorative animations while a list scrolls in a browser: any movement costs time in every frame. */
export const useIsScrolling = () => useSyncExternalStore(subscribe, () => timer !== undefined)
