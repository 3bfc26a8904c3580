import { IS_SANDBOX_BUNDLE } from 'app/config/build-config'
import { fetchRemoteFlags } from 'app/platform/flags/remote-flags'
import { watchDocument } from 'app/platform/live/document'
import { setFreezing } from 'app/platform/navigation/covered-screens'
import { flow, getSnapshot, type Instance, toGenerator, types } from 'mobx-state-tree'
import type { Flow } from '../helpers/call-api'
import { safeBoolean } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { ACCEPTED_DOMAINS } from '../records/text-entities/links'

const isText = (value: unknown) => typeof value === 'string'

/** Remote feature flags. The last known values are cached until newer ones are loaded. */
export const FeatureFlagStoreModel = types
  .model('FeatureFlagStore', {
    undergoingMaintenanceSandbox: safeBoolean(),
    undergoingMaintenance: safeBoolean(),
    featureFlags: types.map(types.string),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get snapshotForStorage() {
      return getSnapshot(self)
    },
    get isUndergoingMaintenance() {
      return Boolean(IS_SANDBOX_BUNDLE ? self.undergoingMaintenanceSandbox : self.undergoingMaintenance)
    },
    getFeatureFlag: (key: string) => self.featureFlags.get(key),
    getFeatureFlagBoolean: (key: string) => self.featureFlags.get(key) === 'true',
    /** Undefined when the flag is missing; NaN when it doesn't start with a number. */
    getFeatureFlagNumber(key: string) {
      const text = self.featureFlags.get(key)
      return text ? Number.parseInt(text, 10) : undefined
    },
    /** Undefined when the flag is missing or not valid JSON. */
    getFeatureFlagJSON(key: string): unknown {
      const text = self.featureFlags.get(key)
      if (!text) return undefined
      try {
        return JSON.parse(text)
      } catch {
        return undefined
      }
    },
  }))
  .views((self) => ({
    /** Domains whose URLs become links in texts. */
    acceptedLinkDomains(): readonly string[] {
      const domains = self.getFeatureFlagJSON('acceptedLinkDomains')
      return Array.isArray(domains) && domains.every(isText) ? domains : ACCEPTED_DOMAINS
    },
    get useTextWithEntitiesCommentsScreen() {
      return self.getFeatureFlagBoolean('useTextWithEntitiesCommentsScreen')
    },
    get useNewShareSheet() {
      return self.getFeatureFlagBoolean(IS_SANDBOX_BUNDLE ? 'useNewShareSheet_SANDBOX' : 'useNewShareSheet_PROD')
    },
  }))
  .actions((self) => ({
    setFirestoreData(fields?: Record<string, unknown>) {
      const { undergoingMaintenance, undergoingMaintenanceSandbox } = fields ?? {}
      if (typeof undergoingMaintenance === 'boolean') self.undergoingMaintenance = undergoingMaintenance
      if (typeof undergoingMaintenanceSandbox === 'boolean')
        self.undergoingMaintenanceSandbox = undergoingMaintenanceSandbox
    },
    /** Freezing covered screens is on from the start; the flag can only turn it off. */
    featureFlagsUpdated() {
      if (!self.getFeatureFlagBoolean('shouldEnableFreeze')) setFreezing(false)
    },
  }))
  .actions((self) => ({
    /** On failure the flags keep their values. */
    fetchRemoteConfig: flow(function* (): Flow {
      self.featureFlags.replace(yield* toGenerator(fetchRemoteFlags()))
      self.featureFlagsUpdated()
    }),
  }))
  .actions((self) => ({
    afterSetup(): Promise<void> {
      watchDocument('featureFlags/maintenanceFeatureFlags', self.setFirestoreData)
      return self.fetchRemoteConfig()
    },
    /** Repeats a lost request: after a sign-out, users could neither share in the app nor mention anybody. */
    loadForUser: () => self.fetchRemoteConfig().catch(() => self.fetchRemoteConfig()),
    /** Keeps the maintenance state, which applies while signed out too. */
    clearUserData: () => self.featureFlags.clear(),
  }))

export interface FeatureFlagStore extends Instance<typeof FeatureFlagStoreModel> {}
