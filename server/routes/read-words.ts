import { LONGEST, MOST_MENTIONS } from 'app/api/records/limits'
import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isValidRange } from 'app/models/records/text-entities/ranges'
import { withoutDirectionMarks } from 'app/utils/text'
import { people } from '../world/people'
import type { World } from '../world/world'
import { refuse } from './create-router'
import { listOf, number, optional, rawTextUpTo, record, text } from './read-body'

const entity = record({
  type: text,
  range: record({ start: number, end: number }),
  data: record({ user_id: optional(text), url: optional(text) }),
})

const withoutScheme = (address: string) => address.replace(/^https?:\/\//i, '')

/** A text as it is stored. */
interface Words {
  text: string | null
  text_entities?: TextEntityRecord[] | null
}

/** Whether a mention shows the user's name, or the one it showed before this change. */
function isNameOf(world: World, user_id: string, shown: string, { text, text_entities }: Words) {
  const name = people(world).get(user_id)?.username.toLowerCase()
  if (shown.toLowerCase().replace(/^@/, '') === name) return true
  return text_entities?.some(
    ({ data, range }) => 'user_id' in data && data.user_id === user_id && text?.slice(range.start, range.end) === shown,
  )
}

/** Checks that a mention leads to the user it names, and a link to the address it shows. */
function readEntity(world: World, words: string, before: Words, given: unknown): TextEntityRecord[] {
  const { type, range, data } = entity(given)
  const { user_id, url } = data
  if (!isValidRange(range, words)) throw refuse(400, 'BadRequest')
  const [start = 0, end = 0] = [range.start, range.end].map((at) => withoutDirectionMarks(words.slice(0, at)).length)
  const shown = withoutDirectionMarks(words).slice(start, end)
  // Drops the mention if the user was renamed or deleted meanwhile: the old name may now be somebody else's.
  if (type === 'user' && user_id && /[\w-]/.test(shown))
    return isNameOf(world, user_id, shown, before) ? [{ type, range: { start, end }, data: { user_id } }] : []
  if (type === 'link' && url && withoutScheme(shown) === withoutScheme(url))
    return [{ type, range: { start, end }, data: { url } }]
  throw refuse(400, 'BadRequest')
}

/** Forms send lists as JSON text. */
function parse(given: unknown): unknown {
  if (typeof given !== 'string') return given
  try {
    return JSON.parse(given)
  } catch {
    throw refuse(400, 'BadRequest')
  }
}

/** A text with its mentions and links, none of which overlap. `before` is what it replaces. */
export function readWords(
  world: World,
  given: { text: unknown; text_entities: unknown },
  before: Words = { text: null },
  longest = LONGEST.text,
) {
  const words = rawTextUpTo(longest)(given.text ?? '')
  const text_entities = listOf((one) => readEntity(world, words, before, one))(parse(given.text_entities) ?? []).flat()
  const inOrder = text_entities.toSorted((one, next) => one.range.start - next.range.start)
  const mentioned = text_entities.flatMap(({ type, data }) => (type === 'user' ? data.user_id : []))
  if (new Set(mentioned).size > MOST_MENTIONS) throw refuse(400, 'TOO_MANY_MENTIONS')
  if (inOrder.some(({ range }, at) => range.start < (inOrder[at - 1]?.range.end ?? 0))) throw refuse(400, 'BadRequest')
  return { text: withoutDirectionMarks(words), text_entities }
}
