import { ACCEPTED_DOMAINS } from 'app/utils/text-entities/links'
import { type Instance, types } from 'mobx-state-tree'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export const FeatureFlagStoreModel = types
  .model('FeatureFlagStore', { featureFlags: types.map(types.string) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    getFeatureFlag: (key: string) => self.featureFlags.get(key),
    /** Absent when the flag is, or when its text isn't JSON. */
    getFeatureFlagJSON(key: string): unknown {
      try {
        return JSON.parse(self.featureFlags.get(key) ?? '')
      } catch {
        return undefined
      }
    },
  }))
  .views((self) => ({
    /** Where typed addresses may lead to become links. */
    acceptedLinkDomains(): readonly string[] {
      const domains = self.getFeatureFlagJSON('acceptedLinkDomains')
      return Array.isArray(domains) ? domains.filter((domain) => typeof domain === 'string') : ACCEPTED_DOMAINS
    },
  }))

export interface FeatureFlagStore extends Instance<typeof FeatureFlagStoreModel> {}
