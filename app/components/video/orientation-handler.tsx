import { useStores } from 'app/models/root-store/root-store-context'
import { onGravity } from 'app/platform/device/gravity'
import { useEffect } from 'react'
import { settleOrientation } from './settle-orientation'

/** Keeps the device's orientation in the store. The sensors cost battery: only what turns with the device mounts it. */
export const OrientationHandler = () => {
  const { deviceStore } = useStores()
  useEffect(() => onGravity(settleOrientation(deviceStore)), [deviceStore])
  return null
}
