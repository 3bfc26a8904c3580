import type { ObjectType } from 'app/api/records/object-types'
import { ObjectTypes } from 'app/api/records/object-types'
import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import { lightVibrate } from 'app/platform/haptics'
import { applySnapshot, flow, getType, type Instance, types } from 'mobx-state-tree'
import { ask, type Flow } from '../helpers/ask'
import { safeNumber, safeString } from '../helpers/fields'
import { fits } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** Debounce time: taps are sent together after the last one. */
const QUIET_MILLIS = 2000

interface Batch {
  count: number
}

/**
 * Applause and comments of an object. Applause is optimistic: `totalApplause` and `userApplause` are confirmed by the
 * server, the two views include pending taps.
 */
export const EngagementDataModel = types
  .model('EngagementData', {
    object_id: safeString(),
    object_type: safeString(),
    totalApplause: safeNumber(),
    userApplause: safeNumber(),
    commentCount: safeNumber(),
    userCommentCount: safeNumber(),
  })
  .volatile(() => ({
    unsavedApplause: 0,
    /** Being sent. */
    pendingApplause: [] as Batch[],
    /** Raised by each change of the applause: counts asked for before it are stale. */
    changes: 0,
    loadedAt: Date.now(),
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => {
    const unconfirmed = () => self.pendingApplause.reduce((sum, { count }) => sum + count, self.unsavedApplause)
    return {
      get userApplauseCount() {
        return (self.userApplause ?? 0) + unconfirmed()
      },
      get totalApplauseCount() {
        return (self.totalApplause ?? 0) + unconfirmed()
      },
    }
  })
  .actions((self) => {
    const place = () => [self.object_type as ObjectType, self.object_id ?? ''] as const

    const confirm = ({ totalApplause, userApplause }: ApplauseCounts) => {
      self.changes++
      self.totalApplause = totalApplause ?? 0
      self.userApplause = userApplause ?? 0
    }

    return {
      _saveApplause: flow(function* (): Flow {
        if (!self.unsavedApplause) return
        const batch = { count: self.unsavedApplause }
        self.pendingApplause = [...self.pendingApplause, batch]
        self.unsavedApplause = 0

        const result = yield* ask(self, (api) => api.addApplause(...place(), batch.count))
        if (result.kind === 'stale') return
        self.pendingApplause = self.pendingApplause.filter((one) => one !== batch)
        if (result.kind !== 'ok') return
        confirm(result.applause)
        self.rootStore.navigationStore.setApplauseScreenNeedsRefresh(true)
      }),

      deleteApplause: flow(function* () {
        const result = yield* ask(self, (api) => api.deleteApplause(...place()))
        if (result.kind !== 'ok') return result
        self.unsavedApplause = 0
        self.pendingApplause = []
        confirm(result.applause)
        return result
      }),

      fetchEngagementData: flow(function* (): Flow {
        const [type, id] = place()
        const { changes } = self
        let fresh: EngagementRecord | null | undefined
        if (type === ObjectTypes.user_media) {
          const result = yield* ask(self, (api) => api.fetchUserMediaItem(id))
          if (result.kind === 'ok') fresh = result.media.engagementData
        } else if (type === ObjectTypes.user_activity) {
          const result = yield* ask(self, (api) => api.fetchUserActivityItem(id))
          if (result.kind === 'ok') fresh = result.activity.engagementData
        } else if (type === ObjectTypes.event) {
          const result = yield* ask(self, (api) => api.fetchEvent(id))
          if (result.kind === 'ok') fresh = result.event.engagementData
        }
        if (!fresh || !fits(getType(self), fresh)) return
        const isOutdated = changes !== self.changes || self.pendingApplause.length > 0
        const { totalApplause, userApplause } = self
        applySnapshot(self, isOutdated ? { ...fresh, totalApplause, userApplause } : fresh)
        self.loadedAt = Date.now()
      }),
    }
  })
  .actions((self) => {
    let waiting: ReturnType<typeof setTimeout> | undefined

    return {
      addApplause(count = 1) {
        self.unsavedApplause += count
        clearTimeout(waiting)
        waiting = setTimeout(self._saveApplause, QUIET_MILLIS)
        lightVibrate()
      },
      /** Flushes pending taps before the object is removed, as when its list is reloaded. */
      beforeDestroy() {
        clearTimeout(waiting)
        void self._saveApplause()
      },
    }
  })

export interface EngagementData extends Instance<typeof EngagementDataModel> {}
