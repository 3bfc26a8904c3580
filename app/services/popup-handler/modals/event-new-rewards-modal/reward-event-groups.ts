import type { EventReward } from 'app/models/event-store/event-reward'
import { compareText } from 'app/utils/compare-text'

type EventGroup = [eventId: string, rewards: EventReward[]]

const count = (rewards: EventReward[], state: EventReward['rewardState']) =>
  rewards.filter(({ rewardState }) => rewardState === state).length

/** Groups rewards by event: first events with the fewest missed rewards, then those with the most to claim. */
export function groupByEvent(rewards: readonly EventReward[]): EventGroup[] {
  const groups = new Map<string, EventReward[]>()
  for (const reward of rewards) groups.set(reward.event_id, [...(groups.get(reward.event_id) ?? []), reward])
  return [...groups].sort(
    ([oneId, one], [otherId, other]) =>
      count(one, 'expired') - count(other, 'expired') ||
      count(other, 'claimable') - count(one, 'claimable') ||
      compareText(oneId, otherId),
  )
}
