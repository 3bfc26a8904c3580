import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import { FullScreenLoaderOverlay } from './full-screen-loader-overlay'
import { TestUserOverlay } from './test-user-overlay'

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
