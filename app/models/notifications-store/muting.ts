import type { Result } from 'app/api/result'
import { applySnapshot, flow, getSnapshot, types } from 'mobx-state-tree'
import { callApi, callApiLatest, type Flow, invalidate, type Stale } from '../helpers/call-api'
import { isValid } from '../helpers/lists'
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

/** Ids of muted objects by type. */
const MutedNotificationsModel = types.model('MutedNotifications', lists).views((self) => ({
  /** Other types are filtered by the server. */
  of: (objectType: string) => self[objectType as keyof typeof lists] as typeof self.game | undefined,
}))

/** The muting of single objects. */
export const MutingModel = types
  .model({ mutedNotifications: types.optional(MutedNotificationsModel, {}) })
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    isMuted: (objectType: string, objectId: string) => !!self.mutedNotifications.of(objectType)?.includes(objectId),
  }))
  .actions((self) => ({
    fetchMutedNotifications: flow(function* (objectType?: string): Flow {
      const result = yield* callApiLatest(self, `muted ${objectType}`, (api) => api.fetchMutedNotifications(objectType))
      if (result.kind !== 'ok' || !isValid(MutedNotificationsModel, result.mutedNotifications)) return
      // A request for one type returns only that type.
      const others = objectType ? getSnapshot(self.mutedNotifications) : {}
      applySnapshot(self.mutedNotifications, { ...others, ...result.mutedNotifications })
    }),
  }))
  .actions((self) => {
    const mute = (isMuted: boolean) =>
      flow(function* (objectType: string, objectId: string): Flow<Result | Stale> {
        const result = yield* callApi(self, (api) =>
          isMuted ? api.muteNotifications(objectType, objectId) : api.unmuteNotifications(objectType, objectId),
        )
        if (result.kind === 'stale') return result
        // Pending responses may lack the change.
        for (const type of [undefined, objectType]) invalidate(self, `muted ${type}`)
        void self.fetchMutedNotifications()
        if (result.kind !== 'ok') return result
        const muted = self.mutedNotifications.of(objectType)
        if (!isMuted) muted?.remove(objectId)
        else if (!muted?.includes(objectId)) muted?.push(objectId)
        return result
      })
    return { muteNotifications: mute(true), unmuteNotifications: mute(false) }
  })
