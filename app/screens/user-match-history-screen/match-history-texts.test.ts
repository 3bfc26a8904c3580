import { getFilersText } from './get-filers-text'
import { allActsFilter, toggle } from './match-filters'
import { getHitShares, getPlayTime } from './summary-texts'

const acts = ['E5A2', 'E5A1', 'E4A3'].map((actNameShort) => ({ actName: `Act ${actNameShort}`, actNameShort }))

test.each([
  [['all'], [allActsFilter], 'All'],
  [['all'], acts.slice(0, 1), 'E5A2'],
  [['spike rush'], [allActsFilter], 'Spike rush'],
  [['spike rush'], acts.slice(0, 1), 'Spike rush • E5A2'],
  [['competitive', 'unrated'], [allActsFilter], 'Competitive + 1'],
  [['competitive', 'unrated'], acts.slice(0, 1), 'Competitive + 1 • E5A2'],
  [['unrated'], acts, 'Unrated • E5A2 + 2'],
  [['all'], acts, 'All • E5A2 + 2'],
])('summary of the types %j and the acts %j', (types, selected, text) => {
  expect(getFilersText(types, selected)).toBe(text)
})

test('“All” excludes other choices, and is selected when nothing else is', () => {
  const presses = ['a', 'b', 'a', 'b', 'a', 'b', 'all']
  const selections = presses.map((_, at) =>
    presses.slice(0, at + 1).reduce((selected, pressed) => toggle(selected, pressed, 'all'), ['all']),
  )
  expect(selections.map(String)).toEqual(['a', 'a,b', 'b', 'all', 'a', 'a,b', 'all'])
})

test.each([
  [undefined, '0hrs 0Min'],
  [5_400_000, '1hrs 30Min'],
  [7_170_000, '2hrs 0Min'],
])('%s milliseconds of play are %s', (millis, text) => {
  expect(getPlayTime(millis)).toBe(text)
})

test('hit shares are rounded one by one, and are zero without any hits', () => {
  const share = (headshotCount: number, bodyshotCount: number, legshotCount: number) =>
    getHitShares({ headshotCount, bodyshotCount, legshotCount, damageDummyImgUrl: '', matchCount: 1 }).join()
  expect([share(1, 2, 1), share(1, 1, 1), share(0, 0, 0)]).toEqual([
    '25.0%,50.0%,25.0%',
    '33.3%,33.3%,33.3%',
    '0.0%,0.0%,0.0%',
  ])
})
