/** Rows from `first` up to, but without, `end`. */
export interface RowRange {
  first: number
  end: number
}

export const covers = (all: RowRange, part: RowRange) => all.first <= part.first && all.end >= part.end

/** A row's key, and its kind: rows of the same kind have similar heights. */
export interface RowId {
  key: string
  kind: string
}

/** Measured and estimated heights of a list's rows, kept when the data changes. */
export class RowHeights {
  private readonly known = new Map<string, number>()
  private readonly sums = new Map<string, { height: number; count: number }>()
  /** Estimates by kind, for rows that were never rendered. */
  private readonly guesses = new Map<string, number>()
  /** Counts the changes. */
  version = 0

  get = ({ key, kind }: RowId) => this.known.get(key) ?? this.guesses.get(kind) ?? this.guesses.get(ANY) ?? 100
  has = ({ key }: RowId) => this.known.has(key)

  set({ key, kind }: RowId, height: number) {
    const before = this.known.get(key)
    if (before === height) return
    this.known.set(key, height)
    for (const each of [kind, ANY]) {
      const sum = this.sums.get(each) ?? { height: 0, count: 0 }
      sum.height += height - (before ?? 0)
      if (before === undefined) sum.count++
      this.sums.set(each, sum)
    }
    this.version++
  }

  /** Updates the estimates, which moves every row below the first unmeasured one. */
  guessAnew() {
    for (const [kind, { height, count }] of this.sums) this.guesses.set(kind, height / count)
    this.version++
  }
}

const ANY = '*'

/** Positions of a list's rows, relative to the top of the first. */
export class RowPlaces {
  private tops = new Float64Array(0)
  private version = -1
  private knownEnd = 0

  constructor(
    readonly rows: readonly RowId[],
    private readonly heights: RowHeights,
  ) {}

  private update() {
    if (this.version === this.heights.version) return this.tops
    const tops = this.tops.length ? this.tops : new Float64Array(this.rows.length + 1)
    this.rows.forEach((row, index) => {
      tops[index + 1] = (tops[index] ?? 0) + this.heights.get(row)
    })
    this.tops = tops
    this.version = this.heights.version
    return tops
  }

  /** Whether all rows before `index` were measured. */
  areKnownBefore(index: number) {
    for (let row = this.rows[this.knownEnd]; row && this.knownEnd < index && this.heights.has(row); )
      row = this.rows[++this.knownEnd]
    return this.knownEnd >= Math.min(index, this.rows.length)
  }

  get total() {
    return this.topOf(this.rows.length)
  }

  topOf(index: number) {
    return this.update()[Math.min(Math.max(index, 0), this.rows.length)] ?? 0
  }

  /** The row at that distance from the top; below all rows, the last one. */
  indexAt(height: number) {
    const tops = this.update()
    let low = 0
    let high = this.rows.length - 1
    while (low < high) {
      const middle = (low + high) >> 1
      if ((tops[middle + 1] ?? 0) > height) high = middle
      else low = middle + 1
    }
    return Math.max(low, 0)
  }

  between(top: number, bottom: number): RowRange {
    if (!this.rows.length) return { first: 0, end: 0 }
    return { first: this.indexAt(top), end: this.indexAt(bottom) + 1 }
  }
}

/** A row's current index. Tries its previous one first. */
export const findRow = (rows: readonly RowId[], row: RowId | undefined, before: number) =>
  rows[before]?.key === row?.key ? before : rows.findIndex(({ key }) => key === row?.key)

/** The range of the same rows in changed data, or the nearest possible range. */
export function carryOver(
  { first, end }: RowRange,
  from: readonly RowId[],
  to: readonly RowId[],
  atLeast: number,
): RowRange {
  const length = Math.max(end - first, atLeast)
  for (let index = first; index < end; index++) {
    const found = findRow(to, from[index], index)
    if (found < 0) continue
    const start = Math.max(found - (index - first), 0)
    return { first: start, end: Math.min(start + length, to.length) }
  }
  const start = Math.max(Math.min(first, to.length - length), 0)
  return { first: start, end: Math.min(start + length, to.length) }
}

/** The next range to render on the way to `wanted`: about `step` pixels longer, to keep frames short. */
export function stepTowards(
  now: RowRange,
  wanted: RowRange,
  places: RowPlaces,
  isDown: boolean,
  step: number,
): RowRange {
  const { first, end } = now
  if (end < wanted.end && (isDown || first <= wanted.first)) {
    const next = places.indexAt(places.topOf(end) + step - 1) + 1
    return { first: Math.max(first, wanted.first), end: Math.min(Math.max(next, end + 1), wanted.end) }
  }
  if (first > wanted.first) {
    const next = places.indexAt(Math.max(places.topOf(first) - step, 0))
    return { first: Math.max(Math.min(next, first - 1), wanted.first), end: Math.min(end, wanted.end) }
  }
  return now
}
