import { LONGEST } from 'app/api/records/limits'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isValidRange } from 'app/utils/text-entities/ranges'
import { refuse } from './create-router'

/** Rejects what is no text, and what is longer than the app's own field would take. */
export function readText(text: unknown, longest = LONGEST.text) {
  if (typeof text !== 'string' || text.length > longest) throw refuse(400, 'BadRequest')
  return text
}

const withoutScheme = (address: string | null | undefined) => address?.replace(/^https?:\/\//i, '')

/** Mentions and links within a text. A link must open the address that it shows. */
export function readEntities(text: string, given: unknown): TextEntityRecord[] {
  if (given === undefined || given === null) return []
  if (!Array.isArray(given)) throw refuse(400, 'BadRequest')
  const entities = given as TextEntityRecord[]
  let end = 0
  for (const { type, range, data } of [...entities].sort((one, next) => one.range?.start - next.range?.start)) {
    const isOwn = isValidRange(range, text) && range.start >= end
    const isHonest = type !== 'link' || withoutScheme(text.slice(range.start, range.end)) === withoutScheme(data.url)
    if (!isOwn || !isHonest) throw refuse(400, 'BadRequest')
    end = range.end
  }
  return entities
}
