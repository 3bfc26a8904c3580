import type { EventResultRecord, EventStructureRecord } from 'app/api/records/event-results'
import type { EventRewardRecord } from 'app/api/records/event-rewards'
import { EventStructureModel } from './event-results'
import { EventRewardModel } from './event-reward'
import { isStructureEligible, sortEventStructures, stringToNumberHash } from './event-structures'
import { getRewardSections } from './reward-sections'

const structure = (id: string, displayType: string | null, given: Partial<EventStructureRecord> = {}) => ({
  id,
  type: displayType?.includes('leaderboard') ? 'leaderboard' : 'challenge',
  how_many: 1,
  title: id,
  sub_title: '',
  displayType,
  ...given,
})
const reward = (id: string, given: Partial<EventRewardRecord> = {}) =>
  EventRewardModel.create({ id, event_id: 'e', type: 'badge', display_name: id, img_url: '', ...given })

const HOUR = 3_600_000
const before = () => Date.now() - HOUR
const later = () => Date.now() + HOUR

test.each([
  ['', 0],
  ['a', 97],
  ['abc', 96354],
  ['streak', 891990146],
])('the hash of "%s"', (text, hash) => expect(stringToNumberHash(text)).toBe(hash))

test('leaderboards come first, then those of single groups, challenges, and untyped structures', () => {
  const all = [
    structure('none', null, { order_index: 0 }),
    structure('sub', 'leaderboard-solo', { order_index: 0, grouping_sub_leaderboard: true }),
    structure('z', 'challenge-solo'), // sorted by its hash, 122
    structure('third', 'challenge-solo', { order_index: 3 }),
    structure('first', 'challenge-solo', { order_index: 0 }),
    structure('board', 'leaderboard-solo', { order_index: 5 }),
  ].map((one) => EventStructureModel.create(one))
  expect(sortEventStructures(all).map(({ id }) => id)).toEqual(['board', 'sub', 'first', 'third', 'z', 'none'])
})

const done: EventResultRecord = { completed: true }

test.each<[string, Partial<EventStructureRecord>, boolean]>([
  ['running', {}, true],
  ['over', { end_timestamp_override: before() }, false],
  ['over, and in the reward tier', { end_timestamp_override: before(), myResult: { inRewardTier: true } }, true],
  ['a challenge that is done', { type: 'challenge', end_timestamp_override: before(), results: [done] }, true],
  ['half done', { type: 'challenge', end_timestamp_override: before(), results: [done, {}] }, false],
])('whether a structure’s rewards can still be won, or have been: %s', (_, given, expected) => {
  const one = EventStructureModel.create(structure('s', 'leaderboard-solo', given))
  expect(isStructureEligible({ end_timestamp: new Date(later()) }, one)).toBe(expected)
})

test.each<[Partial<EventRewardRecord>, string]>([
  [{}, 'unclaimable'],
  [{ hasEarned: true }, 'claimable'],
  [{ hasClaimed: true }, 'claimed'],
  [{ hasEarned: true, manual_claimable_until: before() }, 'expired'],
  [{ hasEarned: true, hasClaimed: true, manual_claimable_until: before() }, 'claimed'],
  [{ type: 'code', hasEarned: true, hasClaimed: true }, 'claimable'],
  [{ type: 'code', hasEarned: true, hasClaimed: true, hasViewed: true }, 'claimed'],
])('a reward with %j is %s', (given, state) => expect(reward('r', given).rewardState).toBe(state))

test('rewards won by the same structures are grouped', () => {
  const board = structure('board', 'leaderboard-solo', { order_index: 1 })
  const sub = structure('sub', 'leaderboard-solo', { order_index: 0, grouping_sub_leaderboard: true })
  const group = (event_reward_condition_group_id: string, ...structures: EventStructureRecord[]) => ({
    event_reward_condition_group_id,
    structures,
  })
  const sections = getRewardSections([
    reward('nothing', group('1')),
    reward('best of a group', group('2', sub)),
    reward('first', group('3', board)),
    reward('mixed', group('4', sub, board)),
    reward('second', group('5', board)),
    reward('first, too', group('3', board)),
  ])
  expect(sections.map(({ rewards }) => rewards.map(({ id }) => id))).toEqual([
    ['first', 'first, too', 'second'],
    ['mixed'],
    ['best of a group'],
    ['nothing'],
  ])
})
