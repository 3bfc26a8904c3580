import { useStores } from 'app/models/root-store/root-store-context'
import { onGravity } from 'app/platform/gravity'
import { type PropsWithChildren, useEffect } from 'react'
import { settleOrientation } from './settle-orientation'

/** Keeps the device store up to date. */
export const DeviceHandler = ({ children }: PropsWithChildren) => {
  const { deviceStore } = useStores()
  useEffect(() => onGravity(settleOrientation(deviceStore)), [deviceStore])
  return children
}
