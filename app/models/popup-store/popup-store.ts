import { type Instance, types } from 'mobx-state-tree'

export type PopupId =
  | 'VERIFY_NAME_POPUP'
  | 'EVENT_REWARD_POPUP'
  | 'NEW_POLICY_UPDATE_POPUP'
  | 'APP_UPDATE_POPUP'
  | 'GAME_CONNECT_POPUP'
  | 'UNDERGOING_MAINTENANCE_POPUP'
  | 'PUBLIC_PROFILES_POPUP'

/** Shown while signed out too. */
const isForEverybody = (popup: PopupId | null) =>
  popup === 'APP_UPDATE_POPUP' || popup === 'UNDERGOING_MAINTENANCE_POPUP'

/** Duration of the fade-out, and the pause before the next popup. */
const PAUSE = 750

/** A queue: one popup is shown at a time. */
export const PopupStoreModel = types
  .model('PopupStore')
  .volatile(() => ({
    popupQueue: [] as PopupId[],
    currentPopup: null as PopupId | null,
    /** The current popup is fading out. */
    shouldClosePopup: false,
    /** Set after the home screen opens, until the popups for signed-in users have been checked. */
    shouldCheckAfterLogin: false,
    closing: undefined as ReturnType<typeof setTimeout> | undefined,
  }))
  .actions((self) => ({
    /** Cancels a pending fade-out too. */
    show(popup: PopupId | null) {
      clearTimeout(self.closing)
      self.currentPopup = popup
      self.shouldClosePopup = false
    },
  }))
  .actions((self) => ({
    addPopup(popup: PopupId, toFront = false) {
      const { currentPopup, popupQueue } = self
      const shown = self.shouldClosePopup ? null : currentPopup
      if (popup === shown || popupQueue.includes(popup)) return
      if (currentPopup && toFront) {
        if (shown) self.popupQueue = [shown, ...popupQueue]
        self.show(popup)
      } else if (currentPopup || popupQueue.length) self.popupQueue = [...popupQueue, popup]
      else self.show(popup)
    },
    goToNextPopup() {
      const [next, ...others] = self.popupQueue
      if (self.currentPopup || !next) return
      self.popupQueue = others
      self.show(next)
    },
    setShouldCheckAfterLogin(value = true) {
      self.shouldCheckAfterLogin = value
    },
  }))
  .actions((self) => ({
    clearCurrentPopup() {
      self.show(null)
      self.closing = setTimeout(self.goToNextPopup, PAUSE)
    },
  }))
  .actions((self) => ({
    setShouldClosePopup() {
      if (!self.currentPopup || self.shouldClosePopup) return
      self.shouldClosePopup = true
      self.closing = setTimeout(self.clearCurrentPopup, PAUSE)
    },
  }))
  .actions((self) => ({
    /** Removes a popup whose reason is gone. */
    closePopup(popup: PopupId) {
      self.popupQueue = self.popupQueue.filter((waiting) => waiting !== popup)
      if (self.currentPopup === popup) self.setShouldClosePopup()
    },
    clearUserData() {
      self.popupQueue = self.popupQueue.filter(isForEverybody)
      self.shouldCheckAfterLogin = false
      if (!isForEverybody(self.currentPopup)) self.clearCurrentPopup()
    },
  }))

export interface PopupStore extends Instance<typeof PopupStoreModel> {}
