import type { GolfHole, GolfScorecard } from 'app/api/records/golf'

export type ScorecardCell = string | GolfHole

const numbers = (from: number) => Array.from({ length: 9 }, (_, at) => String(from + at))

/** The four lines of a scorecard: for each nine holes their numbers, then the scores. Twelve cells each. */
export function getScorecardLines(scores: GolfScorecard['scores']): ScorecardCell[][] {
  const { holes = {}, scoreOut, scoreIn, tot, skins } = scores ?? {}
  const entries = Object.values(holes)
  /** Always nine cells: missing scores are empty, so that the totals stay in their column. */
  const nine = (from: number): ScorecardCell[] => Array.from({ length: 9 }, (_, at) => entries[from + at] ?? '')
  const [label, value] = tot ? ['TOT', tot] : skins ? ['SKINS', skins] : ['', '']
  return [
    ['HOLE', ...numbers(1), 'OUT', ''],
    ['SCORE', ...nine(0), scoreOut ?? '', ''],
    ['HOLE', ...numbers(10), 'IN', label],
    ['SCORE', ...nine(9), scoreIn ?? '', value],
  ]
}
