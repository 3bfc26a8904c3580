import { onConnectionChange } from 'app/platform/network'
import { createContext, type PropsWithChildren, useEffect, useMemo, useState } from 'react'

/** Whether the device is online; true until known. */
export const NetworkContext = createContext({ isConnected: true })

export function NetworkProvider({ children }: PropsWithChildren) {
  const [isConnected, setIsConnected] = useState(true)
  useEffect(() => onConnectionChange(setIsConnected), [])
  const value = useMemo(() => ({ isConnected }), [isConnected])
  return <NetworkContext value={value}>{children}</NetworkContext>
}
