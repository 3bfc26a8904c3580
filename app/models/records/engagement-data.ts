import type { ObjectType } from 'app/api/records/object-types'
import { ObjectTypes } from 'app/api/records/object-types'
import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import { isUnanswered } from 'app/api/result'
import { onBackground } from 'app/platform/app-state'
import { lightVibrate } from 'app/platform/haptics'
import { randomId } from 'app/platform/random-id'
import { applySnapshot, flow, getSnapshot, getType, type Instance, isAlive, types } from 'mobx-state-tree'
import { ask, type Flow, outdate, takeTurn } from '../helpers/ask'
import { safeNumber, safeString } from '../helpers/fields'
import { fits } from '../helpers/lists'
import { retry } from '../helpers/retry'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

/** Debounce time: taps are sent together after the last one. */
const QUIET_MILLIS = 2000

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
    /** Being sent, by the key of each request: the server counts it once. */
    pendingApplause: {} as Readonly<Record<string, number>>,
    loadedAt: Date.now(),
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => {
    const unconfirmed = () =>
      Object.values(self.pendingApplause).reduce((sum, count) => sum + count, self.unsavedApplause)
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
    confirmApplause({ totalApplause, userApplause }: ApplauseCounts, pending: Record<string, number> = {}) {
      outdate(self, 'applause')
      self.pendingApplause = pending
      self.totalApplause = totalApplause ?? 0
      self.userApplause = userApplause ?? 0
    },
  }))
  .actions((self) => ({
    /** Returns the key to send it with. */
    _takeUnsavedApplause() {
      const key = randomId()
      self.pendingApplause = { ...self.pendingApplause, [key]: self.unsavedApplause }
      self.unsavedApplause = 0
      return key
    },
    /** Returns false when it is to be sent again. */
    _sendApplause: flow(function* (key: string): Flow<boolean> {
      const { [key]: count } = self.pendingApplause
      if (!count) return true // withdrawn since
      const result = yield* ask(self, (api) => api.addApplause(...self.place, count, key))
      if (result.kind === 'stale') return true
      if (isUnanswered(result) && self.environment.api.knowsKeys) return false
      const { [key]: _settled, ...others } = self.pendingApplause
      self.confirmApplause(result.kind === 'ok' ? result.applause : getSnapshot(self), others)
      if (result.kind === 'ok') self.rootStore.navigationStore.setApplauseScreenNeedsRefresh(true)
      return true
    }),

    deleteApplause: flow(function* () {
      const result = yield* ask(self, (api) => api.deleteApplause(...self.place))
      if (result.kind !== 'ok') return result
      self.unsavedApplause = 0
      self.confirmApplause(result.applause)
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
      const isOutdated = !isNewest() || Object.keys(self.pendingApplause).length > 0
      const { totalApplause, userApplause } = self
      applySnapshot(self, isOutdated ? { ...fresh, totalApplause, userApplause } : fresh)
      self.loadedAt = Date.now()
    }),
  }))
  .actions((self) => {
    let stopWaiting = () => {}
    /** One after the other: each answer has the count by then. What waits for its turn can still be flushed. */
    let sent = Promise.resolve()
    const save = () => {
      stopWaiting()
      sent = sent.then(async () => {
        if (!isAlive(self) || !self.unsavedApplause) return
        const key = self._takeUnsavedApplause()
        const send = () => self._sendApplause(key)
        if (!(await send())) await retry(self, key, send)
      })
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
        if (self.unsavedApplause) void self._sendApplause(self._takeUnsavedApplause())
      },
    }
  })

export interface EngagementData extends Instance<typeof EngagementDataModel> {}
