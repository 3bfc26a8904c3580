import type { EventResultRecord } from 'app/api/records/event-results'
import { EventResultModel } from 'app/models/event-store/event-results'
import { palette } from 'app/theme/design-system'
import { getProgressSections } from './progress-sections'

const { grey, notifyOrange, onlineGreen, tolvaBlue, toggleGreen } = palette

const draw = (type: string, result: EventResultRecord, isActive = true) =>
  getProgressSections(type, EventResultModel.create({ goal: 10, ...result }), {
    isActive,
    publicTeamName: 'Night Owls',
  }).map(({ count, displayCount = count, color, title, titleTx }) => [title ?? titleTx, count, displayCount, color])

const mine = 'eventResults.myContribution'

test.each<[string, string, EventResultRecord, boolean, unknown[]]>([
  [
    'a solo challenge has one',
    'challenge-solo',
    { actionHeader: 'Wins', userCount: 3 },
    true,
    [['Wins', 3, 3, tolvaBlue]],
  ],
  [
    'a team that has reached its goal has green ones',
    'challenge-team',
    { userCount: 3, groupCount: 12, userDisplayValue: '', groupDisplayValue: '12 h' },
    true,
    [
      [mine, 3, 3, toggleGreen],
      ['eventResults.team', 9, '12 h', onlineGreen],
    ],
  ],
  [
    'after a challenge, the side’s is grey and the user’s orange',
    'challenge-public-team',
    { userCount: 1, groupCount: 4 },
    false,
    [
      [mine, 1, 1, notifyOrange],
      ['Night Owls', 3, 4, palette.darkGrey],
    ],
  ],
  [
    'the current streak covers a shorter best one',
    'streak-challenge-solo',
    { currentStreak: 4, longestStreak: 2 },
    false,
    [
      ['eventResults.currentStreak', 4, 4, grey],
      ['eventResults.highestStreak', 0, 2, palette.darkGrey],
    ],
  ],
  ['a leaderboard has none', 'leaderboard-solo', { value: 3 }, true, []],
])('progress sections: %s', (_, type, result, isActive, sections) => {
  expect(draw(type, result, isActive)).toEqual(sections)
})
