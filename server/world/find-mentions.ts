import type { TextEntityRecord } from 'app/api/records/text-entities'
import { people } from './people'
import type { World } from './world'

/** Names after an "@" are mentions, in the texts of seeds. */
export const findMentions = (world: World, text: string): TextEntityRecord[] =>
  [...text.matchAll(/@([\w-]*\w)/g)].flatMap(({ 0: { length }, 1: username = '', index: start }) => {
    const user_id = `user-${username.toLowerCase()}`
    return people(world).has(user_id)
      ? [{ type: 'user' as const, range: { start, end: start + length }, data: { user_id } }]
      : []
  })

export const withoutMentions = <Entity extends TextEntityRecord>(
  entities: Entity[] | null | undefined,
  person: string,
) => entities?.filter(({ type, data }) => type !== 'user' || data.user_id !== person) ?? null
