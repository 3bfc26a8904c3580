import { getMatchLabel } from './get-match-label'
import { getLoadoutHeight, getRoundTime } from './timeline-texts'

test.each([
  [5_000, '00:05'],
  [83_400, '01:23'],
  [599_000, '09:59'],
  [3_605_000, '00:05'],
])('%i ms into a round are %s', (millis, text) => {
  expect(getRoundTime(millis)).toBe(text)
})

test('loadout bars stay within their minimum and maximum height', () => {
  expect([0, 2000, 5000, 10_000, 15_000].map(getLoadoutHeight)).toEqual([18, 18, 45, 90, 90])
})

test('a match without a date shows none, not today’s', () => {
  const info = { gameModeName: 'Competitive', mapName: 'Harbour' }
  expect(getMatchLabel({ ...info, timestamp: new Date(2026, 4, 17).getTime() })).toBe(
    'Competitive Harbour (05/17/2026)',
  )
  expect([getMatchLabel({ ...info, timestamp: null }), getMatchLabel(undefined)]).toEqual(['Competitive Harbour', ''])
})
