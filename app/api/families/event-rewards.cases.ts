import type { Cases } from '../testing/cases'
import type { eventRewards } from './event-rewards'

export const eventRewardsCases: Cases<typeof eventRewards> = {
  fetchEventRewards: { args: ['eventId'], asks: 'GET /events/eventId/rewards', gives: 'rewards' },
  fetchEventNewPopupRewards: { asks: 'GET /event-rewards/new-popup-rewards', gives: 'rewards' },
  claimEventReward: { args: ['rewardId'], asks: 'POST /event-rewards/rewardId/claim', gives: 'reward' },
  updateEventRewardUserStatuses: {
    args: ['rewardId', { has_viewed: true, has_claimed: undefined }],
    asks: 'PATCH /event-rewards/rewardId/user-statuses',
    sends: { has_viewed: true },
  },
  setRewardCodeViewed: { args: ['rewardCodeId'], asks: 'POST /event-reward-codes/rewardCodeId/viewed' },
}
