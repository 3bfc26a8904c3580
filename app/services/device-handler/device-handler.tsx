import { useStores } from 'app/models/root-store/root-store-context'
import { onGravity } from 'app/platform/gravity'
import { useEffect } from 'react'
import { settleOrientation } from './settle-orientation'

/** Keeps the device's orientation in the store. */
export const DeviceHandler = () => {
  const { deviceStore } = useStores()
  useEffect(() => onGravity(settleOrientation(deviceStore)), [deviceStore])
  return null
}
