import { onForeground } from './app-state'
import { onConnectionChange } from './network'

/** The signals of one return follow each other closely. */
const QUIET_MILLIS = 500

const reconnectListeners = new Set<() => void>()

/** For the platform's own sockets: one is open again, and what was sent in between is lost. */
export const reportReconnect = () => {
  for (const listener of reconnectListeners) listener()
}

/** Calls back once each time the app returns from the background, the network comes back or a socket reconnects. */
export function onReturn(listener: () => void): void {
  let timer: ReturnType<typeof setTimeout> | undefined
  const signal = () => {
    clearTimeout(timer)
    timer = setTimeout(listener, QUIET_MILLIS)
  }
  let wasConnected = true
  onForeground(signal)
  onConnectionChange((isConnected) => {
    if (isConnected && !wasConnected) signal()
    wasConnected = isConnected
  })
  reconnectListeners.add(signal)
}
