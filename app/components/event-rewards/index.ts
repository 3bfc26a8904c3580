export { EventRewardClaimModal } from './event-reward-claim-modal'
export { EventRewardPanel } from './event-reward-panel'
