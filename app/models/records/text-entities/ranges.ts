import type { TextRange } from 'app/api/records/text-entities'

const holds = (range: TextRange, position: number) => position >= range.start && position <= range.end

/** Adjacent ranges count as overlapping. */
export const doRangesOverlap = (a: TextRange, b: TextRange) =>
  holds(a, b.start) || holds(a, b.end) || holds(b, a.start) || holds(b, a.end)

export const isValidRange = (range: TextRange | null | undefined, text?: string) =>
  !!range &&
  Number.isInteger(range.start) &&
  Number.isInteger(range.end) &&
  range.start <= range.end &&
  (text === undefined || range.end <= text.length)
