import { trackHeapEvent } from 'app/platform/analytics'
import { applySnapshot, type Instance, types } from 'mobx-state-tree'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const NavigationStoreModel = types
  .model('NavigationStore', {
    /** The sign-in pages show in place of the app. */
    showAuthFlow: true,
    /** A link that arrived while nobody was signed in. */
    dynamicLinkUrl: types.maybe(types.string),
    isNavigationReady: false,
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get snapshotForStorage() {
      return { dynamicLinkUrl: self.dynamicLinkUrl, showAuthFlow: self.showAuthFlow }
    },
  }))
  .actions((self) => ({
    ...setters(self, 'showAuthFlow', 'isNavigationReady'),
    clearUserData() {
      trackHeapEvent('navigation-store-user-data-cleared')
      applySnapshot(self, { isNavigationReady: self.isNavigationReady })
    },
  }))

export interface NavigationStore extends Instance<typeof NavigationStoreModel> {}
