import { onConnectionChange } from '../network'
import { onForeground } from './app-state'

/** One return triggers several signals in quick succession: debounced. */
const QUIET_MILLIS = 500

const reconnectListeners = new Set<() => void>()

/** For the platform's own sockets, after a reconnect: messages in between were lost. */
export const reportReconnect = () => {
  for (const listener of reconnectListeners) listener()
}

/** Calls back once when the app returns from the background, or when the network or a socket reconnects. */
export function onReturn(listener: () => void): () => void {
  let timer: ReturnType<typeof setTimeout> | undefined
  const signal = () => {
    clearTimeout(timer)
    timer = setTimeout(listener, QUIET_MILLIS)
  }
  let wasConnected = true
  const stops = [
    onForeground(signal),
    onConnectionChange((isConnected) => {
      if (isConnected && !wasConnected) signal()
      wasConnected = isConnected
    }),
    () => reconnectListeners.delete(signal),
  ]
  reconnectListeners.add(signal)
  return () => {
    clearTimeout(timer)
    for (const stop of stops) stop()
  }
}
