import { isRecord } from 'app/utils/is-record'

type Values = Record<string, unknown>

const lay = (fresh: unknown, known: unknown) => (isRecord(fresh) ? { ...(known as object), ...fresh } : fresh)

/**
 * A patch for a collection that the server sent again: its objects, merged with known fields that this response lacks.
 * `keepOgKeys` also keeps objects that the response lacks.
 */
export function mstShallowPatch(known: Values, fresh: Values, { keepOgKeys = false } = {}): Values {
  const kept = Object.entries(known).filter(([key]) => keepOgKeys || key in fresh)
  const patched = kept.map(([key, value]) => [key, key in fresh ? lay(fresh[key], value) : value])
  const added = Object.entries(fresh).filter(([key]) => !(key in known))
  return Object.fromEntries([...patched, ...added])
}
