import type { EventRewardRecord, RewardFlags } from 'app/api/records/event-rewards'
import type { Http } from '../http'
import { path } from '../path'

const readList = (rewards: EventRewardRecord[]) => ({ rewards })

export const eventRewards = ({ get, post, patch }: Http) => ({
  fetchEventRewards: (eventId: string) => get(path`/events/${eventId}/rewards`, readList),
  /** Rewards that no popup has shown yet. */
  fetchEventNewPopupRewards: () => get('/event-rewards/new-popup-rewards', readList),
  claimEventReward: (rewardId: string) =>
    post(path`/event-rewards/${rewardId}/claim`, undefined, (reward: EventRewardRecord) => ({ reward })),
  updateEventRewardUserStatuses: (rewardId: string, flags: RewardFlags) =>
    patch(path`/event-rewards/${rewardId}/user-statuses`, flags),
  setRewardCodeViewed: (rewardCodeId: string) => post(path`/event-reward-codes/${rewardCodeId}/viewed`),
})
