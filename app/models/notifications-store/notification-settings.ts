import type { Api } from 'app/api/api'
import type { NotificationSettingsChanges, NotificationSettingsRecord } from 'app/api/records/notifications'
import type { Result } from 'app/api/result'
import { applySnapshot, flow, type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, invalidate, type Stale, trackLatest } from '../helpers/call-api'
import { safeNumber, safeString } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** One setting: a choice among `options`, or a switch with the values "on" and "off". */
const NotificationSettingsSectionModel = types.model('NotificationSettingsSectionModel', {
  key: types.string,
  order: types.number,
  label: types.string,
  options: types.map(types.string),
  value: types.string,
  /** "radio-select", "toggle", or newer than this app. */
  type: types.string,
  allowNotificationsMap: types.map(types.array(types.string)),
})

const NotificationSettingsCategoryBaseModel = types.model('NotificationSettingsCategoryBase', {
  key: types.string,
  order: safeNumber(),
  label: types.string,
  sections: types.map(NotificationSettingsSectionModel),
})

/** An object, such as a community, with settings of its own. */
const NotificationSettingsSubcategoryModel = NotificationSettingsCategoryBaseModel.named(
  'NotificationSettingsSubcategory',
).props({ id: types.string, img_url: safeString(), usesDefaults: false })

const NotificationSettingsCategoryModel = NotificationSettingsCategoryBaseModel.named(
  'NotificationSettingsCategory',
).props({ subCategories: types.maybe(types.map(NotificationSettingsSubcategoryModel)) })

const UserNotificationSettingsModel = types.model('UserNotificationSettings', {
  /** All notifications are paused until then. */
  pause_all_timestamp: types.maybeNull(types.string),
  categories: types.map(NotificationSettingsCategoryModel),
})

export interface NotificationSettingsSection extends Instance<typeof NotificationSettingsSectionModel> {}
export interface NotificationSettingsSubcategory extends Instance<typeof NotificationSettingsSubcategoryModel> {}

type Answer = Result<{ settings: NotificationSettingsRecord }>
type Settings = Answer | Stale

/** The user's settings as the server last returned them. It always returns all of them. */
export const NotificationSettingsModel = types
  .model({
    notificationSettings: types.optional(UserNotificationSettingsModel, {}),
    /** Unix time in seconds. */
    notificationSettingsUpdatedAt: 0,
  })
  .volatile(() => ({ changesUnderWay: 0 }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => ({
    showNotificationSettings(result: Settings) {
      if (result.kind !== 'ok' || !isValid(UserNotificationSettingsModel, result.settings)) return
      applySnapshot(self.notificationSettings, result.settings as SnapshotIn<typeof UserNotificationSettingsModel>)
      self.notificationSettingsUpdatedAt = Math.floor(Date.now() / 1000)
    },
  }))
  .actions((self) => ({
    fetchNotificationSettings: flow(function* (): Flow<Settings> {
      const result = yield* callApiLatest(self, 'settings', (api) => api.fetchNotificationSettings())
      self.showNotificationSettings(result)
      return result
    }),
  }))
  .actions((self) => ({
    _changeNotificationSettings: flow(function* (send: (api: Api) => Promise<Answer>): Flow<Result | Stale> {
      const isNewest = trackLatest(self, 'change')
      const isAlone = self.changesUnderWay++ === 0
      const answer = yield* callApi(self, send)
      self.changesUnderWay--
      invalidate(self, 'settings')
      // With several changes at once, it is unknown whose response is the newest.
      if (answer.kind !== 'ok') return answer
      if (isNewest() && isAlone && self.changesUnderWay === 0) self.showNotificationSettings(answer)
      else yield self.fetchNotificationSettings()
      return answer
    }),
  }))
  .actions((self) => ({
    updateNotificationSettings: (changed: NotificationSettingsChanges): Promise<Result | Stale> =>
      self._changeNotificationSettings((api) => api.updateNotificationsSettings(changed)),
    resetNotificationSubcategorySettings: (category: string, subcategory: string): Promise<Result | Stale> =>
      self._changeNotificationSettings((api) => api.resetNotificationSubcategorySettings(category, subcategory)),
  }))
