import { EventRewardModel } from 'app/models/event-store/event-reward'
import { groupByEvent } from './reward-event-groups'

const states = {
  claimable: { hasEarned: true },
  claimed: { hasEarned: true, hasClaimed: true },
  expired: { hasEarned: true, manual_claimable_until: 1 },
}

test('events with missed rewards come last, those with the most to claim first', () => {
  const won: [event: string, state: keyof typeof states][] = [
    ['missed', 'expired'],
    ['missed', 'claimable'],
    ['b', 'claimable'],
    ['had', 'claimed'],
    ['most', 'claimable'],
    ['a', 'claimable'],
    ['most', 'claimable'],
  ]
  const rewards = won.map(([event_id, state], id) =>
    EventRewardModel.create({
      id: String(id),
      event_id,
      type: 'badge',
      display_name: '',
      img_url: '',
      ...states[state],
    }),
  )
  expect(groupByEvent(rewards).map(([event, { length }]) => [event, length])).toEqual([
    ['most', 2],
    ['a', 1],
    ['b', 1],
    ['had', 1],
    ['missed', 2],
  ])
})
