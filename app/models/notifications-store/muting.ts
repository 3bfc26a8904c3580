import { applySnapshot, flow, getSnapshot, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

const ids = () => types.array(types.string)

const lists = {
  game: ids(),
  user: ids(),
  community: ids(),
  event: ids(),
  'user-activity': ids(),
  'user-media': ids(),
  'direct-message-context': ids(),
}

/** The ids of what the user doesn't want to hear of, by object type. */
const MutedNotificationsModel = types.model('MutedNotifications', lists).views((self) => ({
  /** Other types are muted on the server alone. */
  of: (objectType: string) => self[objectType as keyof typeof lists] as typeof self.game | undefined,
}))

/** The part of the notifications store by which single objects are muted. */
export const MutingModel = types
  .model({ mutedNotifications: types.optional(MutedNotificationsModel, {}) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    isMuted: (objectType: string, objectId: string) => !!self.mutedNotifications.of(objectType)?.includes(objectId),
  }))
  .actions((self) => ({
    muteNotifications: flow(function* (objectType: string, objectId: string): Flow<{ kind: string }> {
      const result = yield* ask(self, (api) => api.muteNotifications(objectType, objectId))
      if (result.kind === 'ok') self.mutedNotifications.of(objectType)?.push(objectId)
      return result
    }),
    unmuteNotifications: flow(function* (objectType: string, objectId: string): Flow<{ kind: string }> {
      const result = yield* ask(self, (api) => api.unmuteNotifications(objectType, objectId))
      if (result.kind === 'ok') self.mutedNotifications.of(objectType)?.remove(objectId)
      return result
    }),
    fetchMutedNotifications: flow(function* (objectType?: string): Flow {
      const result = yield* ask(self, (api) => api.fetchMutedNotifications(objectType))
      if (result.kind !== 'ok') return
      // Who asks for one type hears nothing of the others.
      const others = objectType ? getSnapshot(self.mutedNotifications) : {}
      applySnapshot(self.mutedNotifications, { ...others, ...result.mutedNotifications })
    }),
  }))
