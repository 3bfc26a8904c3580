import { isRecord } from 'app/utils/is-record'

type Values = Record<string, unknown>

const lay = (fresh: unknown, known: unknown) => (isRecord(fresh) ? { ...(known as object), ...fresh } : fresh)

/**
 * What to apply to a collection when the server sends it anew: its objects, each with the known fields that this answer
 * left out. `keepOgKeys` also keeps what the answer does not name at all.
 */
export function mstShallowPatch(known: Values, fresh: Values, { keepOgKeys = false } = {}): Values {
  const kept = Object.entries(known).filter(([key]) => keepOgKeys || key in fresh)
  const patched = kept.map(([key, value]) => [key, key in fresh ? lay(fresh[key], value) : value])
  const added = Object.entries(fresh).filter(([key]) => !(key in known))
  return Object.fromEntries([...patched, ...added])
}
