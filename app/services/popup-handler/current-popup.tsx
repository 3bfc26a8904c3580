import { ErrorBoundary } from 'app/design-system/components/atoms/error-boundary'
import type { PopupId } from 'app/models/popup-store/popup-store'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'
import type { ComponentType } from 'react'
import { AppUpdateNoticeModal } from './modals/app-update-notice-modal'
import { EventNewRewardsModal } from './modals/event-new-rewards-modal'
import { GameConnectModal } from './modals/game-connect-modal/game-connect-modal'
import { PublicProfilesModal } from './modals/public-profiles-modal'
import { UndergoingMaintenanceModal } from './modals/undergoing-maintenance-modal'
import { UpdatedTermsModal } from './modals/updated-terms-modal'
import { VerifiedNameModal } from './modals/verified-name-modal'
import type { PopupProps } from './popup-window'

const modals: Record<PopupId, () => ComponentType<PopupProps>> = {
  APP_UPDATE_POPUP: () => AppUpdateNoticeModal,
  EVENT_REWARD_POPUP: () => EventNewRewardsModal,
  GAME_CONNECT_POPUP: () => GameConnectModal,
  NEW_POLICY_UPDATE_POPUP: () => UpdatedTermsModal,
  PUBLIC_PROFILES_POPUP: () => PublicProfilesModal,
  UNDERGOING_MAINTENANCE_POPUP: () => UndergoingMaintenanceModal,
  VERIFY_NAME_POPUP: () => VerifiedNameModal,
}

export const CurrentPopup = observer(() => {
  const { popupStore } = useStores()
  const { currentPopup, shouldClosePopup } = popupStore
  const Modal = currentPopup && modals[currentPopup]()
  if (!Modal) return null
  const close = () => popupStore.closePopup(currentPopup)
  return (
    <ErrorBoundary fallback={null} resetKey={currentPopup} onError={close}>
      <Modal isVisible={!shouldClosePopup} close={close} />
    </ErrorBoundary>
  )
})
