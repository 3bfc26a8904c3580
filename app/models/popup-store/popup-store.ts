import { type Instance, types } from 'mobx-state-tree'

export type PopupId =
  | 'VERIFY_NAME_POPUP'
  | 'EVENT_REWARD_POPUP'
  | 'NEW_POLICY_UPDATE_POPUP'
  | 'APP_UPDATE_POPUP'
  | 'GAME_CONNECT_POPUP'
  | 'UNDERGOING_MAINTENANCE_POPUP'
  | 'PUBLIC_PROFILES_POPUP'

/** Popups never stack: one shows, the others wait. */
export const PopupStoreModel = types
  .model('PopupStore')
  .volatile(() => ({
    popupQueue: [] as PopupId[],
    currentPopup: null as PopupId | null,
    /** The home screen shows: what waits for a signed-in user may pop up now. */
    shouldCheckAfterLogin: false,
  }))
  .actions((self) => ({
    addPopup(popup: PopupId, toFront = false) {
      const { currentPopup, popupQueue } = self
      if (currentPopup === popup || popupQueue.includes(popup)) return
      if (currentPopup && !toFront) self.popupQueue = [...popupQueue, popup]
      else {
        if (currentPopup) self.popupQueue = [currentPopup, ...popupQueue]
        self.currentPopup = popup
      }
    },
    setShouldCheckAfterLogin(value = true) {
      self.shouldCheckAfterLogin = value
    },
    clearUserData() {
      self.popupQueue = []
      self.currentPopup = null
    },
  }))

export interface PopupStore extends Instance<typeof PopupStoreModel> {}
