import { getScorecardLines } from './scorecard-lines'

const holes = Object.fromEntries(Array.from({ length: 11 }, (_, at) => [at + 1, { text: String(at + 1) }]))

test.each([
  [{ tot: '72', skins: '3' }, ['TOT', '72']],
  [{ tot: '', skins: '3' }, ['SKINS', '3']],
  [{ tot: null }, ['', '']],
])('a scorecard with %j ends with %j, all columns stay in line', (sums, ends) => {
  const lines = getScorecardLines({ holes, scoreIn: '36', ...sums })
  expect(lines.map(({ length }) => length)).toEqual([12, 12, 12, 12])
  expect(lines.slice(2).map((line) => line.at(-1))).toEqual(ends)
  expect(lines[3]?.slice(1, 11)).toEqual([{ text: '10' }, { text: '11' }, '', '', '', '', '', '', '', '36'])
})
