import type { ObjectType } from 'app/api/records/object-types'
import { ObjectTypes } from 'app/api/records/object-types'
import type { ApplauseCounts, EngagementRecord } from 'app/api/records/posts'
import type { Result } from 'app/api/result'
import { lightVibrate } from 'app/platform/device/haptics'
import { applySnapshot, flow, getSnapshot, getType, type Instance, type IStateTreeNode, types } from 'mobx-state-tree'
import { callApi, type Flow, type Stale, trackLatest } from '../helpers/call-api'
import { safeNumber, safeString } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { resolveIdentifiers } from '../helpers/resolve-identifiers'
import { nextSequence } from '../helpers/sequence'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'

export type Place = readonly [type: ObjectType, id: string]

/**
 * An object's applause and comments, as last reported by the server. The two views add the user's latest taps, which
 * the content store keeps for all copies.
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
  .volatile(() => ({ loadedAt: Date.now() }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get place(): Place {
      return [self.object_type as ObjectType, self.object_id ?? '']
    },
  }))
  .views((self) => ({
    get userApplauseCount(): number {
      // A copy that was just removed from the stores can't reach them.
      return self.rootStore.contentStore?.countOwnApplause(self.place) ?? self.userApplause ?? 0
    },
  }))
  .views((self) => ({
    get totalApplauseCount(): number {
      return (self.totalApplause ?? 0) - (self.userApplause ?? 0) + self.userApplauseCount
    },
  }))
  .actions((self) => ({
    showApplause({ totalApplause, userApplause }: ApplauseCounts) {
      self.totalApplause = totalApplause ?? 0
      self.userApplause = userApplause ?? 0
    },
    update(fresh: EngagementRecord, askedAt: number) {
      if (!trackLatest(self, 'counts', askedAt)()) return
      applySnapshot(self, fresh)
      self.loadedAt = Date.now()
    },
    addApplause(count = 1): void {
      self.rootStore.contentStore?.applaud(self.place, count, self.userApplauseCount)
      lightVibrate()
    },
    deleteApplause: (): Promise<Result | Stale> =>
      self.rootStore.contentStore.withdrawApplause(self.place, self.userApplauseCount),

    /** Reloads the counts for every copy of the object. */
    fetchEngagementData: flow(function* (): Flow {
      const [type, id] = self.place
      const askedAt = nextSequence()
      let fresh: EngagementRecord | null | undefined
      if (type === ObjectTypes.user_media) {
        const result = yield* callApi(self, (api) => api.fetchUserMediaItem(id))
        if (result.kind === 'ok') fresh = result.media.engagementData
      } else if (type === ObjectTypes.user_activity) {
        const result = yield* callApi(self, (api) => api.fetchUserActivityItem(id))
        if (result.kind === 'ok') fresh = result.activity.engagementData
      } else if (type === ObjectTypes.event) {
        const result = yield* callApi(self, (api) => api.fetchEvent(id))
        if (result.kind === 'ok') fresh = result.event.engagementData
      } else {
        const result = yield* callApi(self, (api) => api.fetchApplause(type, id))
        if (result.kind === 'ok') fresh = { ...getSnapshot(self), ...result.applause }
      }
      if (fresh && isValid(getType(self), fresh)) self.rootStore.contentStore.showEngagement(self.place, fresh, askedAt)
    }),
  }))

export interface EngagementData extends Instance<typeof EngagementDataModel> {}

/** Matches every type of object with these counts. */
const EngagingModel = types.model({ engagementData: types.maybeNull(EngagementDataModel) })

/** Each page has its own copy of an object. */
export const copiesOf = (store: IStateTreeNode, [type, id]: Place): EngagementData[] =>
  resolveIdentifiers(EngagingModel, store, id).flatMap(({ engagementData }) =>
    engagementData?.object_type === type ? engagementData : [],
  )
