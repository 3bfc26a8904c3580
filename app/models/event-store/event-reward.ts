import type { EventRewardRecord, RewardFlags } from 'app/api/records/event-rewards'
import type { Result } from 'app/api/result'
import { hasPassed } from 'app/dates/has-passed'
import { trackHeapEvent } from 'app/platform/telemetry/analytics'
import { compareText } from 'app/utils/compare-text'
import {
  applySnapshot,
  flow,
  getSnapshot,
  getType,
  type Instance,
  isAlive,
  type SnapshotIn,
  types,
} from 'mobx-state-tree'
import { callApi, type Flow, invalidate, type Stale } from '../helpers/call-api'
import { safeArray, safeBoolean, safeServerDate, safeString } from '../helpers/fields'
import { isValid } from '../helpers/lists'
import { withEnvironment } from '../helpers/with-environment'
import { withRootStore } from '../helpers/with-root-store'
import { EventStructureModel } from './event-results'

/** Where a reward was claimed. */
export type RewardSource = 'event-details' | 'new-reward-popup'

const EventRewardGroupingModel = types.model('EventRewardGrouping', {
  groupId: safeString(),
  groupName: safeString(),
  groupImgUrl: safeString(),
  isUserInGrouping: safeBoolean(),
})

const byText = (one: string | null, other: string | null) => {
  if (one === null || other === null) return Number(other === null) - Number(one === null)
  return compareText(one, other)
}

export const EventRewardModel = types
  .model('EventReward', {
    id: types.identifier,
    event_id: types.string,
    /** Rewards of one condition group are won by the same structures. */
    event_reward_condition_group_id: safeString(),
    eventName: types.maybeNull(types.string),
    /** "code", "badge", "in-game-item" or "game-vc". */
    type: types.string,
    badge_id: types.maybeNull(types.string),
    display_name: types.string,
    description: types.optional(types.string, ''),
    img_url: types.string,
    updated_at: safeServerDate(),
    created_at: safeServerDate(),
    rewardTierText: types.maybeNull(types.string),
    reward_tier_high: types.maybeNull(types.number),
    reward_tier_low: types.maybeNull(types.number),
    hasEarned: safeBoolean(),
    /** For a code: its text was revealed. */
    hasViewed: safeBoolean(),
    hasClaimed: safeBoolean(),
    manual_claimable_until: safeServerDate(),
    hasShownPopup: safeBoolean(),
    structures: types.array(EventStructureModel),
    code: types.maybeNull(types.string),
    codeTitle: safeString(null),
    codeDescription: safeString(null),
    codeExpirationDate: safeString(null),
    codeSingleUse: safeBoolean(true),
    ranOutOfCodes: safeBoolean(),
    /** Only for members of one of these. */
    requiredEventGroupings: safeArray(EventRewardGroupingModel),
    fulfillmentError: safeBoolean(),
    fulfillment_error_message: safeString(),
  })
  .volatile(() => ({
    /** Kept here, since the reward's window may close and reopen in the meantime. */
    isClaiming: false,
  }))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get isExpired() {
      return self.manual_claimable_until !== null && hasPassed(self.manual_claimable_until)
    },
    get rewardCodeTitle() {
      return self.codeTitle || self.display_name
    },
    get rewardCodeDescription() {
      return self.codeDescription || self.description
    },
    /** The same for all rewards that require the same groups. */
    get rewardGroupingKey() {
      const ids = self.requiredEventGroupings?.map(({ groupId }) => groupId) ?? []
      return ids.sort(byText).join(',')
    },
    get isUserInAnyGroupings() {
      return self.requiredEventGroupings?.some(({ isUserInGrouping }) => isUserInGrouping) ?? false
    },
  }))
  .views((self) => ({
    get rewardState() {
      // Codes stay claimable until they are revealed, even if they were claimed.
      if (self.hasEarned && self.type === 'code' && !self.hasViewed && !self.isExpired) return 'claimable'
      if (self.hasClaimed) return 'claimed'
      if (!self.hasEarned) return 'unclaimable'
      return self.isExpired ? 'expired' : 'claimable'
    },
  }))
  .actions((self) => ({
    show(changed: SnapshotIn<typeof self>) {
      applySnapshot(self, changed)
      invalidate(self, 'record')
    },
  }))
  .actions((self) => ({
    /**
     * Updates all copies. The event and the popup of new rewards each hold one, and one of them may not even know that
     * the reward was won.
     */
    change(fields: Partial<EventRewardRecord>) {
      const changed = { ...getSnapshot(self), ...fields }
      if (isAlive(self)) self.show(changed) // the popup may have been closed
      const { eventStore } = self.rootStore
      const event = eventStore.getEvent(self.event_id)
      for (const reward of [...eventStore.newPopupRewards, ...(event?.rewards ?? [])])
        if (reward.id === self.id) reward.show(changed)
    },
  }))
  .actions((self) => ({
    claimReward: flow(function* (source: RewardSource): Flow<Result | Stale> {
      const { id, event_id, type } = self
      self.isClaiming = true
      const result = yield* callApi(self, (api) => api.claimEventReward(id))
      if (isAlive(self)) self.isClaiming = false
      if (result.kind !== 'ok') return result
      self.change(isValid(getType(self), result.reward) ? result.reward : { hasClaimed: true })
      trackHeapEvent({
        name: 'event-reward-claimed',
        payload: { source, event_id, event_reward_id: id, event_reward_type: type },
      })
      return result
    }),
    saveFlags: flow(function* (flags: RewardFlags): Flow<Result | Stale> {
      const result = yield* callApi(self, (api) => api.updateEventRewardUserStatuses(self.id, flags))
      if (result.kind !== 'ok') return result
      if (flags.has_viewed !== undefined) self.change({ hasViewed: flags.has_viewed })
      if (flags.has_shown_popup !== undefined) self.hasShownPopup = flags.has_shown_popup
      return result
    }),
  }))
  .actions((self) => ({
    markViewed: (has_viewed = true) => self.saveFlags({ has_viewed }),
    markShownPopup: (has_shown_popup = true) => self.saveFlags({ has_shown_popup }),
  }))

export interface EventReward extends Instance<typeof EventRewardModel> {}
