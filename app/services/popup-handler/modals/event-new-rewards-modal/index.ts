export { EventNewRewardsModal } from './event-new-rewards-modal'
