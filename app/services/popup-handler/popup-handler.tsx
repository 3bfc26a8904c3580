import { lazy } from 'app/lazy/lazy'
import { useStores } from 'app/models/root-store/root-store-context'
import { useEffect } from 'react'
import { raisePopups } from './raise-popups'

const CurrentPopup = lazy(() => import('./current-popup'), 'CurrentPopup', null)

/** Queues the app's popups and shows one at a time. */
export const PopupHandler = () => {
  const stores = useStores()
  useEffect(() => raisePopups(stores), [stores])
  return <CurrentPopup />
}
