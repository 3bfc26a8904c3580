import type { NotificationSettingsChanges, NotificationSettingsRecord } from 'app/api/records/notifications'
import type { Result } from 'app/api/result'
import { applySnapshot, flow, type Instance, type SnapshotIn, types } from 'mobx-state-tree'
import { ask, type Flow, type Stale } from '../helpers/ask'
import { safeNumber, safeString } from '../helpers/fields'
import { fits } from '../helpers/lists'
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

type Settings = Result<{ settings: NotificationSettingsRecord }> | Stale

/** The user's settings as the server last returned them. It always returns all of them. */
export const NotificationSettingsModel = types
  .model({
    notificationSettings: types.optional(UserNotificationSettingsModel, {}),
    /** Unix time in seconds. */
    notificationSettingsUpdatedAt: 0,
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .actions((self) => {
    let changes = 0
    const show = (result: Settings) => {
      if (result.kind !== 'ok' || !fits(UserNotificationSettingsModel, result.settings)) return
      applySnapshot(self.notificationSettings, result.settings as SnapshotIn<typeof UserNotificationSettingsModel>)
      self.notificationSettingsUpdatedAt = Math.floor(Date.now() / 1000)
    }
    return {
      fetchNotificationSettings: flow(function* (): Flow<Settings> {
        const before = changes
        const result = yield* ask(self, (api) => api.fetchNotificationSettings())
        if (before === changes) show(result) // otherwise it may be older than the change
        return result
      }),
      updateNotificationSettings: flow(function* (changed: NotificationSettingsChanges): Flow<Settings> {
        changes++
        const result = yield* ask(self, (api) => api.updateNotificationsSettings(changed))
        show(result)
        return result
      }),
      resetNotificationSubcategorySettings: flow(function* (category: string, subcategory: string): Flow<Settings> {
        changes++
        const result = yield* ask(self, (api) => api.resetNotificationSubcategorySettings(category, subcategory))
        show(result)
        return result
      }),
    }
  })
