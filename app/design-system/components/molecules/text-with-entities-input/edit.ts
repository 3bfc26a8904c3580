import type { TextRange } from 'app/api/records/text-entities'
import { BREAKING_CHARACTERS, isLinkTo, linkAt, wordAt } from 'app/models/records/text-entities/links'
import { doRangesOverlap } from 'app/models/records/text-entities/ranges'
import type { TextWithEntities } from 'app/models/records/text-with-entities'

/**
 * Finds the range of the old text that an edit replaced. With repeated letters the diff is ambiguous, so the selection
 * decides where it can; some platforms report it only after the edit.
 */
const replacedRange = (before: string, after: string, { start, end }: TextRange): TextRange => {
  const isIt = (from: number, to: number) =>
    from >= 0 &&
    after.length - from >= before.length - to &&
    after.startsWith(before.slice(0, from)) &&
    after.endsWith(before.slice(to))
  if (isIt(start, end)) return { start, end }
  const deletedFrom = end - (before.length - after.length)
  if (deletedFrom < end && isIt(deletedFrom, end)) return { start: deletedFrom, end }

  let from = 0
  while (from < before.length && before[from] === after[from]) from++
  const most = Math.min(before.length, after.length) - from
  let kept = 0
  while (kept < most && before.at(-1 - kept) === after.at(-1 - kept)) kept++
  return { start: from, end: before.length - kept }
}

interface Edit {
  caret: number
  /** The search text for mentions: null when no mention is being typed, absent when that didn't change. */
  query?: string | null
}

/** Applies the field's new text. Mentions and links shift along; an edited one becomes plain text. */
export const takeEdit = (
  value: TextWithEntities,
  text: string,
  selection: TextRange,
  domains: readonly string[],
): Edit => {
  const before = value.text ?? ''
  const { start, end } = replacedRange(before, text, selection)
  const delta = text.length - before.length
  const caret = end + delta

  for (const entity of value.entities.slice()) {
    if (entity.range.start < end && entity.range.end > start) value.removeEntity(entity)
    else entity.range.shift(delta, end)
  }
  value.setText(text)

  // A paste starts no search, but may have replaced the mention that was being typed.
  if (Math.abs(delta) !== 1) return { caret, query: queryAt(value, caret) === null ? null : undefined }
  if (delta === 1 && BREAKING_CHARACTERS.includes(text.charCodeAt(caret - 1))) {
    addTypedLink(value, linkAt(text, caret - 1), domains)
    return { caret, query: null }
  }
  return { caret, query: queryAt(value, caret) }
}

const addTypedLink = (value: TextWithEntities, range: TextRange, domains: readonly string[]) => {
  const url = (value.text ?? '').slice(range.start, range.end)
  const isTaken = value.entities.some((entity) => entity.range.end === range.end)
  if (isLinkTo(domains, url) && !isTaken) value.addEntity({ type: 'link', range, data: { url } })
}

/** The search text of the mention that is typed before the caret, or null. */
export const queryAt = (value: TextWithEntities, caret: number) => {
  const text = value.text ?? ''
  const word = { start: wordAt(text, caret).start, end: caret }
  const letters = text.slice(word.start, word.end).toLowerCase()
  const isTaken = value.entities.some(({ range }) => doRangesOverlap(range, word))
  return letters.startsWith('@') && !isTaken ? letters.slice(1) : null
}

/** Replaces the word before the caret by a mention. Returns the new caret position. */
export const insertMention = (value: TextWithEntities, caret: number, user: { id: string; username: string }) => {
  const text = value.text ?? ''
  const { start } = wordAt(text, caret)
  const mention = `@${user.username}`
  const end = start + mention.length

  for (const { range } of value.entities) range.shift(end + 1 - caret, caret)
  value.addEntity({ type: 'user', range: { start, end }, data: { user_id: user.id } })
  value.setText(`${text.slice(0, start)}${mention} ${text.slice(caret)}`)
  return end + 1
}
