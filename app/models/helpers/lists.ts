import { recordError } from 'app/platform/crash-reports'
import {
  getChildType,
  type IAnyType,
  type IMSTArray,
  type IStateTreeNode,
  type SnapshotIn,
  type SnapshotOrInstance,
} from 'mobx-state-tree'

/** The fields that a model refuses, without their values: those may be private. */
const getBadFields = (type: IAnyType, item: unknown) =>
  type.validate(item, [{ path: '', type }]).map(({ context }) => context.map(({ path }) => path).join('/'))

/** A server may have answered "ok" without the list. */
function isList(type: IAnyType, items: unknown) {
  if (!Array.isArray(items)) recordError(new Error(`${type.name}: no list came`))
  return Array.isArray(items)
}

/**
 * The items that a model takes. The others are left out and reported: one bad record must not cost the whole list. In
 * production the library itself checks nothing, and the record would break its page later. The check takes a tenth of
 * the time that the list itself takes.
 */
export function fitting<Item>(type: IAnyType, items: readonly Item[]): Item[] {
  if (!isList(type, items)) return []
  const bad: Item[] = []
  const good = items.filter((item) => type.is(item) || !bad.push(item))
  if (bad.length) recordError(new Error(`${type.name}: ${bad.length} left out, see ${getBadFields(type, bad[0])}`))
  return good
}

/** A list of the tree becomes what the server sent. Without a list it stays as it was. */
export function replaceItems<Type extends IAnyType>(
  list: IMSTArray<Type>,
  items: readonly (SnapshotIn<Type> | SnapshotOrInstance<Type>)[],
) {
  const type = getChildType(list)
  if (!isList(type, items)) return []
  const good = fitting(type, items)
  list.replace(good as Type['Type'][])
  return good
}

/** The same for a map, in the server's order. Records that came without an id are no fault. */
export function replaceById<Item, Key extends keyof Item>(
  map: IStateTreeNode & { replace(entries: unknown): void },
  items: readonly Item[],
  key: Key,
) {
  const type = getChildType(map)
  if (!isList(type, items)) return []
  const good = fitting(
    type,
    items.filter((item) => item?.[key]),
  )
  map.replace(good.map((item) => [item[key], item]))
  return good
}
