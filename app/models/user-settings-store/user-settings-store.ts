import type { Settings } from 'app/api/records/account'
import type { Result } from 'app/api/result'
import { flow, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow, type TooLate } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

type Answer = Result<{ settings: Settings }> | TooLate

const PRIVACY = 'user-privacy'

/** What the server remembers about the signed-in person's own choices, in namespaces. */
export const UserSettingsStoreModel = types
  .model('UserSettingsStore', { settings: types.map(types.frozen<Settings>()) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get snapshotForStorage() {
      return { settings: self.settings.toJSON() }
    },
    settingForNamespaceAndKey: (namespace: string, key: string) => self.settings.get(namespace)?.[key],
  }))
  .views((self) => ({
    get isProfilePrivate() {
      return self.settingForNamespaceAndKey(PRIVACY, 'user-profile-private') === true
    },
    get isGameStatCardHidden() {
      return self.settingForNamespaceAndKey(PRIVACY, 'game-stat-card-hidden') === true
    },
    get isInGameUsernameHidden() {
      return self.settingForNamespaceAndKey(PRIVACY, 'in-game-username-hidden') === true
    },
  }))
  .actions((self) => ({
    getSettings: flow(function* (namespace: string): Flow<Answer> {
      const result = yield* ask(self, (api) => api.getUserSettingsForNamespace(namespace))
      if (result.kind === 'ok') self.settings.set(namespace, result.settings)
      return result
    }),
    updateSettings: flow(function* (namespace: string, changes: Settings): Flow<Answer> {
      const result = yield* ask(self, (api) => api.updateUserSettingsForNamespace(namespace, changes))
      if (result.kind === 'ok') self.settings.set(namespace, result.settings)
      return result
    }),
  }))
  .actions((self) => ({
    afterUserSet: () => void self.getSettings('ui-flags'),
    clearUserData: () => self.settings.clear(),
  }))

export interface UserSettingsStore extends Instance<typeof UserSettingsStoreModel> {}
