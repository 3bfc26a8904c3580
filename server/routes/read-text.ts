import type { TextEntityRecord } from 'app/api/records/text-entities'
import { isValidRange } from 'app/utils/text-entities/ranges'
import { people } from '../world/people'
import type { World } from '../world/world'
import { refuse } from './create-router'
import { listOf, number, optional, record, text } from './read-body'

const entity = record({
  type: text,
  range: record({ start: number, end: number }),
  data: record({ user_id: optional(text), url: optional(text) }),
})

const withoutScheme = (address: string) => address.replace(/^https?:\/\//i, '')

/** A mention names a known person, and a link opens the address that it shows. */
function readEntity(world: World, words: string, given: unknown): TextEntityRecord {
  const { type, range, data } = entity(given)
  const { user_id, url } = data
  const shown = isValidRange(range, words) ? words.slice(range.start, range.end) : ''
  if (type === 'user' && user_id && people(world).has(user_id) && /[\w-]/.test(shown))
    return { type, range, data: { user_id } }
  if (type === 'link' && url && withoutScheme(shown) === withoutScheme(url)) return { type, range, data: { url } }
  throw refuse(400, 'BadRequest')
}

/** Mentions and links within a text, none of which overlap. */
export function readEntities(world: World, words: string, given: unknown): TextEntityRecord[] {
  const entities = listOf((one) => readEntity(world, words, one))(given ?? [])
  const inOrder = entities.toSorted((one, next) => one.range.start - next.range.start)
  if (inOrder.some(({ range }, at) => range.start < (inOrder[at - 1]?.range.end ?? 0))) throw refuse(400, 'BadRequest')
  return entities
}
