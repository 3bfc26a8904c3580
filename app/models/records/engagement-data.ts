import type { ObjectType } from 'app/api/records/object-types'
import { ObjectTypes } from 'app/api/records/object-types'
import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import { isUnanswered } from 'app/api/result'
import { onBackground } from 'app/platform/app-state'
import { lightVibrate } from 'app/platform/haptics'
import { applySnapshot, flow, getSnapshot, getType, type Instance, toGenerator, types } from 'mobx-state-tree'
import { ask, type Flow, outdate, takeTurn } from '../helpers/ask'
import { safeNumber, safeString } from '../helpers/fields'
import { fits } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** Debounce time: taps are sent together after the last one. */
const QUIET_MILLIS = 2000

interface Batch {
  count: number
  /** The user's applause without it, as far as the server has confirmed it. */
  before: number
  /** Its answer never came: the server may have counted it. */
  isLost?: true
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
  .views((self) => ({
    get place() {
      return [self.object_type as ObjectType, self.object_id ?? ''] as const
    },
  }))
  .actions((self) => ({
    confirmApplause({ totalApplause, userApplause }: ApplauseCounts, counted: readonly Batch[]) {
      outdate(self, 'applause')
      self.pendingApplause = self.pendingApplause.filter((batch) => !counted.includes(batch))
      self.totalApplause = totalApplause ?? 0
      self.userApplause = userApplause ?? 0
    },
  }))
  .actions((self) => ({
    /** Sends what waits. Returns false when its answer is lost. */
    _saveApplause: flow(function* (): Flow<boolean> {
      if (!self.unsavedApplause) return true
      const batch: Batch = { count: self.unsavedApplause, before: self.userApplause ?? 0 }
      self.pendingApplause = [...self.pendingApplause, batch]
      self.unsavedApplause = 0

      const result = yield* ask(self, (api) => api.addApplause(...self.place, batch.count))
      if (result.kind === 'stale') return true
      if (result.kind === 'ok') {
        self.confirmApplause(result.applause, [batch])
        for (const lost of self.pendingApplause) lost.before += batch.count
        self.rootStore.navigationStore.setApplauseScreenNeedsRefresh(true)
      } else if ('temporary' in result) {
        batch.isLost = true
        return false
      } else self.confirmApplause(getSnapshot(self), [batch])
      return true
    }),
  }))
  .actions((self) => ({
    /** Asks the server what it has counted of what was lost, and sends the rest again. Returns whether that is settled. */
    _resendApplause: flow(function* (): Flow<boolean> {
      const lost = self.pendingApplause.filter(({ isLost }) => isLost)
      const [first] = lost
      if (!first) return true
      if (lost.length < self.pendingApplause.length) return false // what is under way would be counted with it
      const result = yield* ask(self, (api) => api.fetchApplause(...self.place))
      if (result.kind === 'stale') return true
      if (isUnanswered(result)) return false
      if (result.kind === 'ok') {
        const given = lost.reduce((sum, { count }) => sum + count, first.before)
        self.unsavedApplause += Math.max(0, given - (result.applause.userApplause ?? 0))
      }
      self.confirmApplause(result.kind === 'ok' ? result.applause : getSnapshot(self), lost)
      return yield* toGenerator(self._saveApplause())
    }),

    deleteApplause: flow(function* () {
      const result = yield* ask(self, (api) => api.deleteApplause(...self.place))
      if (result.kind !== 'ok') return result
      self.unsavedApplause = 0
      self.confirmApplause(result.applause, self.pendingApplause)
      return result
    }),

    fetchEngagementData: flow(function* (): Flow {
      const [type, id] = self.place
      const isNewest = takeTurn(self, 'applause')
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
      const isOutdated = !isNewest() || self.pendingApplause.length > 0
      const { totalApplause, userApplause } = self
      applySnapshot(self, isOutdated ? { ...fresh, totalApplause, userApplause } : fresh)
      self.loadedAt = Date.now()
    }),
  }))
  .actions((self) => {
    let stopWaiting = () => {}
    const saveNow = async () => {
      if (!(await self._saveApplause())) void retry(self, 'lost applause', self._resendApplause)
    }
    const save = () => {
      stopWaiting()
      void saveNow()
    }

    return {
      addApplause(count = 1) {
        self.unsavedApplause += count
        stopWaiting()
        const timer = setTimeout(save, QUIET_MILLIS)
        const stopListening = onBackground(save) // who leaves may not come back
        stopWaiting = () => {
          clearTimeout(timer)
          stopListening()
        }
        lightVibrate()
      },
      /** Flushes pending taps before the object is removed, as when its list is reloaded. */
      beforeDestroy() {
        stopWaiting()
        void self._saveApplause()
      },
    }
  })

export interface EngagementData extends Instance<typeof EngagementDataModel> {}
