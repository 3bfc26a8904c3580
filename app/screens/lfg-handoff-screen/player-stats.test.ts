import type { LFGMemberEvent } from 'app/models/records/lfg-event'
import { formatStat, getPlayerStats } from './player-stats'

test.each([
  [1234.6, '1,235'],
  [7, '7'],
  [2.5, '2.50'],
  ['54%', '54%'],
])('the statistic %s is shown as %s', (value, text) => {
  expect(formatStat(value)).toBe(text)
})

const stats = new Map([
  ['kills', { key: 'kills', label: 'Kills', value: 3, roles: ['duelist'] }],
  ['heals', { key: 'heals', label: 'Heals', value: 5, roles: ['sentinel'], order: 1 }],
  ['wins', { key: 'wins', label: 'Wins', value: 8, roles: ['duelist'], order: 0 }],
])

test.each([
  ['duelist', ['wins', 'kills']],
  ['controller', ['wins', 'heals', 'kills']],
  [null, ['wins', 'heals', 'kills']],
])('stats shown for the role %s: %s', (role, keys) => {
  const event = { role, stats_metadata: { stats } } as unknown as LFGMemberEvent
  expect(getPlayerStats(event).map(({ key }) => key)).toEqual(keys)
})
