import { lazy } from 'app/lazy/lazy'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { FullScreenLoaderOverlay } from './full-screen-loader-overlay'

const TestUserOverlay = lazy(() => import('./test-user-overlay'), 'TestUserOverlay', null)

/** Overlays above every page. */
export const OverlayHandler = observer(() => {
  const { adminStore, userStore } = useStores()
  return (
    <>
      {adminStore.loggedInAsDifferentUser && userStore.username ? <TestUserOverlay /> : null}
      <FullScreenLoaderOverlay />
    </>
  )
})
