import { summaryOf } from './filter-row'
import { toChosenFilters, toFilterEntries } from './match-filters'
import { withDates } from './match-rows'

const offered = { result: { Win: 4, Loss: 1, Draw: 2 }, map: { Mirage: 7 } }
const choose = (result: string[], map: string[] = []) =>
  toFilterEntries(offered, (key) => key).map((entry) => ({
    ...entry,
    selectedTypes: entry.key === 'map' ? map : result,
  }))

test.each([
  [choose([]), {}, { tx: 'common.all' }],
  [choose(['Loss']), { result: [1] }, { text: 'Loss' }],
  [choose(['Win', 'Loss'], ['Mirage']), { result: [4, 1], map: [7] }, { text: 'Win +2' }],
  [choose(['Loss', 'Win', 'Draw'], ['Mirage']), { result: [1, 4, 2], map: [7] }, { tx: 'common.all' }],
  [choose(['Gone']), {}, { text: 'Gone' }],
])('the chosen match filters are requested in order, and summarised', (entries, asked, words) => {
  expect(toChosenFilters(entries, offered)).toEqual(asked)
  expect(summaryOf(entries)).toEqual(words)
})

test('each run of matches on one day has one heading, undated matches none', () => {
  const days = ['2024-04-03T12:00', '2024-04-03T10:00', '2024-04-02T12:00', null, '2024-04-03T12:00']
  const dates = withDates(days.map((timestamp) => ({ matchId: 'm', timestamp }))).map(({ date }) => date)
  expect(dates).toEqual(['04/03/24', '', '04/02/24', '', '04/03/24'])
})
