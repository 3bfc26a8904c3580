import type { ShareObject } from 'app/api/records/share-object'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { isGameConnectUrl, withoutSecrets } from 'app/utils/link-formats'
import { applySnapshot, type Instance, types } from 'mobx-state-tree'
import { setters } from '../helpers/setters'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { ScreensModel } from './screens'
import { getShareLink } from './share-links'

export const NavigationStoreModel = types
  .compose(
    'NavigationStore',
    ScreensModel,
    types.model({
      /** A deep link that arrived while signed out or during onboarding. */
      dynamicLinkUrl: types.maybe(types.string),
      /** Shows the sign-in pages instead of the app. */
      showAuthFlow: true,
      isNavigationReady: false,
      /** A home tile's page is closing to open a community. Home reopens that page afterwards. */
      isModalTransitioning: false,
      // Flags by which a screen asks others to reload.
      userProfileNeedsRefresh: false,
      communityScreenNeedsRefresh: false,
      groupScreenNeedsRefresh: false,
      applauseScreenNeedsRefresh: false,
    }),
  )
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get snapshotForStorage() {
      return { dynamicLinkUrl: self.dynamicLinkUrl, showAuthFlow: self.showAuthFlow }
    },
    get isGameConnectDynamicLinkUrl() {
      return isGameConnectUrl(self.dynamicLinkUrl ?? '')
    },
    getEventDynamicLink: (event_id: string) =>
      getShareLink(self.environment.api, { share_type: 'event', data: { event_id } }),
    getUserActivityDynamicLink: (user_id: string, activity_id: string) =>
      getShareLink(self.environment.api, { share_type: 'user-activity', data: { user_id, activity_id } }),
    getDynamicLinkForShareObject: (shareObject?: ShareObject | null) => getShareLink(self.environment.api, shareObject),
  }))
  .actions((self) =>
    setters(
      self,
      'showAuthFlow',
      'isNavigationReady',
      'isModalTransitioning',
      'userProfileNeedsRefresh',
      'communityScreenNeedsRefresh',
      'groupScreenNeedsRefresh',
      'applauseScreenNeedsRefresh',
    ),
  )
  .actions((self) => ({
    setDynamicLinkUrl(url: string) {
      trackHeapEvent({ name: 'dynamic-link-saved-to-store', payload: { url: withoutSecrets(url) } })
      self.dynamicLinkUrl = url
    },
    clearDynamicLinkUrl() {
      self.dynamicLinkUrl = undefined
    },
    clearUserData() {
      trackHeapEvent('navigation-store-user-data-cleared')
      applySnapshot(self, { isNavigationReady: self.isNavigationReady })
    },
  }))

export interface NavigationStore extends Instance<typeof NavigationStoreModel> {}
