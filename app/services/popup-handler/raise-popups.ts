import type { Result } from 'app/api/result'
import type { Stale } from 'app/models/helpers/call-api'
import { loadUntilAnswered } from 'app/models/helpers/retry'
import type { PopupId } from 'app/models/popup-store/popup-store'
import type { RootStore } from 'app/models/root-store/root-store'
import { UserSettingsNamespaces, UserSettingsUIFlagsKeys } from 'app/models/user-settings-store/user-settings-store'
import { onForeground } from 'app/platform/lifecycle/app-state'
import { reaction } from 'mobx'

const { UI_FLAGS } = UserSettingsNamespaces
const { SHOULD_SHOW_PUBLIC_PROFILE_POPUP } = UserSettingsUIFlagsKeys

export const checkUserVerifiedName = ({ userStore, popupStore }: Pick<RootStore, 'userStore' | 'popupStore'>) => {
  const { verified, first_name, last_name } = userStore
  if (verified && !(first_name && last_name)) popupStore.addPopup('VERIFY_NAME_POPUP')
}

/** Watches for the conditions of each popup. Returns the unsubscribe function. */
export function raisePopups(stores: RootStore): () => void {
  const {
    authStore,
    eventStore,
    featureFlagStore,
    gameConnectStore,
    popupStore,
    userSettingsStore,
    userStore,
    voiceStore,
  } = stores

  /** Repeats a request until the server responds or the popup is open. */
  const check = (popup: PopupId, ask: () => Promise<Result | Stale>) => {
    const load = async () => (popupStore.currentPopup === popup ? ({ kind: 'stale' } as const) : ask())
    void loadUntilAnswered(userStore, popup, load)
  }
  const checkAppVersion = () => check('APP_UPDATE_POPUP', userStore.checkAppUpdateVersion)
  const checkNews = () => {
    check('EVENT_REWARD_POPUP', eventStore.fetchNewPopupRewards)
    check('NEW_POLICY_UPDATE_POPUP', userStore.checkNewPolicyUpdate)
  }

  /** Calls back on each change, and at once if it is true now. */
  const watch = (isTrue: () => boolean, onTurn: (isTrue: boolean) => void) => {
    if (isTrue()) onTurn(true)
    return reaction(isTrue, onTurn)
  }

  checkAppVersion()
  const stops = [
    onForeground(() => {
      checkAppVersion()
      checkNews()
      void authStore.checkForCodePush('popup-handler')
    }),
    watch(
      () => authStore.codePushStatus === 'INSTALLING_UPDATE',
      // A call that began meanwhile would continue with an open microphone, unknown to the restarted app.
      (isRestarting) => isRestarting && voiceStore.leaveVoice(),
    ),
    watch(
      () => popupStore.shouldCheckAfterLogin,
      (shouldCheck) => {
        if (!shouldCheck) return
        checkUserVerifiedName(stores)
        checkNews()
        popupStore.setShouldCheckAfterLogin(false)
      },
    ),
    watch(
      () => featureFlagStore.isUndergoingMaintenance,
      (isUndergoing) => {
        if (isUndergoing) popupStore.addPopup('UNDERGOING_MAINTENANCE_POPUP', true)
        else popupStore.closePopup('UNDERGOING_MAINTENANCE_POPUP')
      },
    ),
    watch(
      () => gameConnectStore.gameConnectState !== null,
      (isUnderWay) => {
        if (isUnderWay) popupStore.addPopup('GAME_CONNECT_POPUP')
        else popupStore.closePopup('GAME_CONNECT_POPUP')
      },
    ),
    watch(
      () => userSettingsStore.settingForNamespaceAndKey(UI_FLAGS, SHOULD_SHOW_PUBLIC_PROFILE_POPUP) === true,
      (isNews) => isNews && popupStore.addPopup('PUBLIC_PROFILES_POPUP'),
    ),
  ]
  return () => {
    for (const stop of stops) stop()
  }
}
