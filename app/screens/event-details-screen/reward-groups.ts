import type { Event } from 'app/models/event-store/event'
import type { EventReward } from 'app/models/event-store/event-reward'
import { isStructureEligible } from 'app/models/event-store/event-structures'

/** Rewards for members of the same groups. */
export interface RewardGroup {
  key: string
  groupings: NonNullable<EventReward['requiredEventGroupings']>[number][]
  rewards: EventReward[]
  /** Undefined for rewards that everybody can win. */
  isUserInGrouping?: boolean
}

const NO_REWARD_GROUPINGS = 'NO_REWARD_GROUPINGS'

/** Sort order: rewards that the user can win come first. */
const rank = ({ isUserInGrouping }: RewardGroup) => {
  if (isUserInGrouping === undefined) return 1
  return isUserInGrouping ? 0 : 2
}

const tier = ({ reward_tier_high }: EventReward) => reward_tier_high || Number.MAX_SAFE_INTEGER

export function getRewardGroups(rewards: readonly EventReward[]): RewardGroup[] {
  const groups = new Map<string, RewardGroup>()
  for (const reward of [...rewards].sort((one, other) => tier(one) - tier(other))) {
    const key = reward.rewardGroupingKey || NO_REWARD_GROUPINGS
    const group = groups.get(key)
    if (group) {
      group.rewards.push(reward)
      continue
    }
    const groupings = [...(reward.requiredEventGroupings ?? [])]
    groups.set(key, {
      key,
      rewards: [reward],
      groupings: groupings.sort((one, other) => Number(other.isUserInGrouping) - Number(one.isUserInGrouping)),
      isUserInGrouping: groupings.length ? reward.isUserInAnyGroupings : undefined,
    })
  }
  return [...groups.values()].sort(
    (one, other) => rank(one) - rank(other) || other.groupings.length - one.groupings.length,
  )
}

/** Whether the user has won the reward or still can. */
export function isRewardEligible(event?: Event | null, reward?: EventReward | null) {
  if (!event || !reward) return false
  const isInGrouping = !reward.requiredEventGroupings?.length || reward.isUserInAnyGroupings
  const canBeWon = isInGrouping && reward.structures.every((structure) => isStructureEligible(event, structure))
  return reward.hasEarned || canBeWon
}
