import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const NavigationStoreModel = types
  .model('NavigationStore', {
    /** The sign-in pages show in place of the app. */
    showAuthFlow: true,
    isNavigationReady: false,
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    setShowAuthFlow(value: boolean) {
      self.showAuthFlow = value
    },
    setIsNavigationReady(value: boolean) {
      self.isNavigationReady = value
    },
  }))

export interface NavigationStore extends Instance<typeof NavigationStoreModel> {}
