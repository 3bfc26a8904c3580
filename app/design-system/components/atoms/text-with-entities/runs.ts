import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isValidRange } from 'app/models/records/text-entities/ranges'

interface Run {
  text: string
  start: number
  entity?: TextEntityRecord
}

/** Splits a text at its mentions and links. An entity that overlaps the previous one becomes plain text. */
export const splitIntoRuns = (text: string, entities: readonly TextEntityRecord[]): Run[] => {
  const runs: Run[] = []
  let position = 0
  const takeUpTo = (end: number, entity?: TextEntityRecord) => {
    if (end > position) runs.push({ text: text.slice(position, end), start: position, entity })
    position = end
  }
  const inOrder = entities
    .filter(({ range }) => isValidRange(range, text))
    .sort((a, b) => a.range.start - b.range.start)
  for (const entity of inOrder) {
    if (entity.range.start < position) continue
    takeUpTo(entity.range.start)
    takeUpTo(entity.range.end, entity)
  }
  takeUpTo(text.length)
  return runs
}
