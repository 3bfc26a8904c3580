import { ObjectTypes } from 'app/api/records/object-types'
import type { Result } from 'app/api/result'
import { type Instance, types } from 'mobx-state-tree'
import type { Stale } from '../helpers/call-api'
import { safeTypeDefault } from '../helpers/fields'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { EngagementDataModel } from './engagement-data'

/** The base of posts, activities and events: can be applauded, commented on, shared and muted. */
export const TolvaObjectModel = types
  .model('TolvaObject', {
    id: types.identifier,
    /** The author. */
    user_id: types.maybe(types.string),
    objectType: types.optional(types.enumeration('object_type', Object.values(ObjectTypes)), ObjectTypes.user_media),
    engagementData: safeTypeDefault(EngagementDataModel, {}),
  })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isMyObject(): boolean {
      return !!self.user_id && self.rootStore.userStore.id === self.user_id
    },
    get areNotificationsMuted(): boolean {
      return self.rootStore.notificationsStore.isMuted(self.objectType, self.id)
    },
  }))
  .actions((self) => ({
    /** Reloads the object; overridden where that is possible. */
    async fetchObject(): Promise<void> {},
    muteNotifications: (): Promise<Result | Stale> =>
      self.rootStore.notificationsStore.muteNotifications(self.objectType, self.id),
    unmuteNotifications: (): Promise<Result | Stale> =>
      self.rootStore.notificationsStore.unmuteNotifications(self.objectType, self.id),
  }))

export interface TolvaObject extends Instance<typeof TolvaObjectModel> {}
