import type { EventRewardRecord } from 'app/api/records/event-rewards'
import { EventModel } from 'app/models/event-store/event'
import { getRewardGroups, isRewardEligible } from './reward-groups'

const HOUR = 60 * 60_000

const makeEvent = (rewards: Record<string, Partial<EventRewardRecord>>) =>
  EventModel.create({
    id: 'event',
    name: '',
    event_type: '',
    img_url: '',
    details: '',
    archived: 0,
    end_timestamp: Date.now() + HOUR,
    rewards: Object.entries(rewards).map(([id, given]) => {
      const reward: EventRewardRecord = {
        id,
        event_id: 'event',
        type: 'badge',
        display_name: '',
        img_url: '',
        ...given,
      }
      return reward
    }),
  })

const only = (...groups: string[]) => ({
  requiredEventGroupings: groups.map((groupId) => ({ groupId, isUserInGrouping: groupId === 'mine' })),
})
const over = { id: 'challenge', type: 'challenge', title: '', sub_title: '', how_many: 1, end_timestamp_override: 1 }

test('rewards are grouped by who can win them, the user’s groups first, and sorted by place', () => {
  const { rewards } = makeEvent({
    others: only('theirs'),
    third: { reward_tier_high: 3 },
    everybody: {},
    first: { reward_tier_high: 1 },
    one: only('mine'),
    both: only('theirs', 'mine'),
  })
  const groups = getRewardGroups(rewards).map((group) => [
    group.groupings.map(({ groupId }) => groupId),
    group.rewards.map(({ id }) => id),
  ])
  expect(groups).toEqual([
    [['mine', 'theirs'], ['both']],
    [['mine'], ['one']],
    [[], ['first', 'third', 'everybody']],
    [['theirs'], ['others']],
  ])
})

test('rewards of ended challenges or other groups are ineligible, unless already won', () => {
  const event = makeEvent({
    open: {},
    late: { structures: [over] },
    lateButWon: { structures: [over], hasEarned: true },
    forOthers: only('theirs'),
    forOthersButWon: { ...only('theirs'), hasEarned: true },
    forMe: only('mine'),
  })
  const eligible = event.rewards.filter((reward) => isRewardEligible(event, reward)).map(({ id }) => id)
  expect(eligible).toEqual(['open', 'lateButWon', 'forOthersButWon', 'forMe'])
})
