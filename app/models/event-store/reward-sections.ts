import { compareText } from 'app/utils/compare-text'
import type { EventStructure } from './event-results'
import type { EventReward } from './event-reward'
import { sortEventStructures } from './event-structures'

/** Rewards that are won by the same structures. */
interface RewardSection {
  hash: string
  structures: EventStructure[]
  rewards: EventReward[]
}

const SUB = '_grouping_sub_leaderboard'

const getHash = (structures: EventStructure[]) =>
  structures.map(({ id, grouping_sub_leaderboard }) => id + (grouping_sub_leaderboard ? SUB : '')).join('-')

/** Leaderboards first, those of single groups after the others; sections without leaderboards last. */
function rank({ structures }: RewardSection) {
  const boards = structures.filter(({ type }) => type === 'leaderboard')
  const subs = boards.filter(({ grouping_sub_leaderboard }) => grouping_sub_leaderboard).length
  if (!boards.length) return 3
  if (!subs) return 0
  return subs < boards.length ? 1 : 2
}

function compare(one: RewardSection, other: RewardSection) {
  const byRank = rank(one) - rank(other)
  if (byRank) return byRank
  for (const [at, structure] of one.structures.entries()) {
    const counterpart = other.structures[at]
    const byOrder = counterpart ? structure.orderIndexForSort - counterpart.orderIndexForSort : 0
    if (byOrder) return byOrder
  }
  return one.structures.length - other.structures.length || compareText(one.hash, other.hash)
}

export function getRewardSections(rewards: readonly EventReward[]): RewardSection[] {
  const groups = new Set(rewards.map((reward) => reward.event_reward_condition_group_id))
  const sections = new Map<string, RewardSection>()
  for (const group of groups) {
    const members = rewards.filter((reward) => reward.event_reward_condition_group_id === group)
    const structures = sortEventStructures([...(members[0]?.structures ?? [])])
    const hash = getHash(structures)
    const section = sections.get(hash)
    if (section) section.rewards.push(...members)
    else sections.set(hash, { hash, structures, rewards: members })
  }
  return [...sections.values()].sort(compare)
}
