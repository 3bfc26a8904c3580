import type { Settings } from 'app/api/records/account'
import type { Result } from 'app/api/result'
import { applySnapshot, flow, getSnapshot, type Instance, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, invalidate, type Stale, trackLatest } from '../helpers/call-api'
import { JSONObjectModel } from '../helpers/json-object'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

type Answer = Result<{ settings: Settings }> | Stale

export const UserSettingsNamespaces = { UI_FLAGS: 'ui-flags' } as const
export const UserSettingsUIFlagsKeys = { SHOULD_SHOW_PUBLIC_PROFILE_POPUP: 'should-show-public-profile-popup' } as const

const PRIVACY = 'user-privacy'
const PROFILE_PRIVATE = 'user-profile-private'
const GAME_STAT_CARD_HIDDEN = 'game-stat-card-hidden'
const IN_GAME_USERNAME_HIDDEN = 'in-game-username-hidden'

/**
 * The user's own settings, saved on the server in namespaces. The last known values are cached until newer ones are
 * loaded; each change returns the whole namespace.
 */
export const UserSettingsStoreModel = types
  .model('UserSettingsStore', {
    settings: types.map(JSONObjectModel),
    /** The settings' user: the app may have been closed before a sign-out ended. */
    ownerId: types.maybe(types.string),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get snapshotForStorage() {
      return getSnapshot(self)
    },
    /** Undefined while the cached settings are still the previous user's. */
    settingsForNamespace(namespace: string): Settings | undefined {
      return self.ownerId === self.rootStore.userStore.id ? (self.settings.get(namespace) as Settings) : undefined
    },
  }))
  .views((self) => ({
    settingForNamespaceAndKey: (namespace: string, key: string) => self.settingsForNamespace(namespace)?.[key],
  }))
  .views((self) => ({
    /** False until loaded: before that, private profiles would look public. */
    get isPrivacyKnown() {
      return Boolean(self.settingsForNamespace(PRIVACY))
    },
    get isProfilePrivate() {
      return self.settingForNamespaceAndKey(PRIVACY, PROFILE_PRIVATE) === true
    },
    get isGameStatCardHidden() {
      return self.settingForNamespaceAndKey(PRIVACY, GAME_STAT_CARD_HIDDEN) === true
    },
    get isInGameUsernameHidden() {
      return self.settingForNamespaceAndKey(PRIVACY, IN_GAME_USERNAME_HIDDEN) === true
    },
  }))
  .actions((self) => ({
    getSettings: flow(function* (namespace: string): Flow<Answer> {
      const result = yield* callApiLatest(self, namespace, (api) => api.getUserSettingsForNamespace(namespace))
      if (result.kind === 'ok') self.settings.set(namespace, result.settings)
      return result
    }),
    updateSettings: flow(function* (namespace: string, changes: Settings): Flow<Answer> {
      const isNewest = trackLatest(self, `change of ${namespace}`)
      const result = yield* callApi(self, (api) => api.updateUserSettingsForNamespace(namespace, changes))
      invalidate(self, namespace) // the response to the change has the whole namespace
      if (result.kind === 'ok' && isNewest()) self.settings.set(namespace, result.settings)
      return result
    }),
  }))
  .actions((self) => ({
    getUserPrivacySettings: () => self.getSettings(PRIVACY),
    setProfilePrivate: (isPrivate: boolean) => self.updateSettings(PRIVACY, { [PROFILE_PRIVATE]: isPrivate }),
    setGameStatCardHidden: (isHidden: boolean) => self.updateSettings(PRIVACY, { [GAME_STAT_CARD_HIDDEN]: isHidden }),
    setInGameUsernameHidden: (isHidden: boolean) =>
      self.updateSettings(PRIVACY, { [IN_GAME_USERNAME_HIDDEN]: isHidden }),
    clearUserData() {
      applySnapshot(self, {})
    },
    afterUserSet(): void {
      const { id } = self.rootStore.userStore
      if (self.ownerId !== id) self.settings.clear()
      self.ownerId = id
    },
    loadForUser: () => self.getSettings(UserSettingsNamespaces.UI_FLAGS),
  }))

export interface UserSettingsStore extends Instance<typeof UserSettingsStoreModel> {}
