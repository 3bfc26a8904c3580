import { recordError } from 'app/platform/telemetry/crash-reports'
import { isRecord } from 'app/utils/is-record'
import {
  getChildType,
  type IAnyType,
  type IMSTArray,
  type IStateTreeNode,
  type SnapshotIn,
  type SnapshotOrInstance,
} from 'mobx-state-tree'
import { unreadableField } from './plain-model'

/** Names of the invalid fields, without their values: those may be private. */
function getBadFields(type: IAnyType, item: unknown) {
  try {
    return type
      .validate(item, [{ path: '', type }])
      .map(({ context, message }) => [...context.map(({ path }) => path), ...unreadableField(message)].join('/'))
  } catch {
    return ['/'] // a union's dispatcher expects a record, and this is none
  }
}

/** Removes a field if it is null. Returns whether it was. */
function removeIfNull(item: unknown, field: string) {
  const path = field.split('/').slice(1)
  const name = path.pop() ?? ''
  const holder = path.reduce((at, part) => Object(at)[part], item)
  return isRecord(holder) && holder[name] === null && Reflect.deleteProperty(holder, name)
}

/**
 * Removes nulls from fields that may only be absent: servers don't always tell the two apart. Returns the names of the
 * fields that are still invalid.
 */
function removeNulls(type: IAnyType, item: unknown): string[] {
  const bad = getBadFields(type, item)
  const removed = bad.filter((field) => removeIfNull(item, field))
  return removed.length ? removeNulls(type, item) : bad
}

/** Whether a single record is valid for a model. If not, it is reported. Nulls that mean “absent” are removed from it. */
export function isValid(type: IAnyType, record: unknown) {
  const bad = removeNulls(type, record)
  if (bad.length) recordError(new Error(`${type.name} refused, see ${bad}`))
  return !bad.length
}

/** A server may have answered "ok" without the list. */
function isList(type: IAnyType, items: unknown) {
  if (!Array.isArray(items)) recordError(new Error(`${type.name}: no list came`))
  return Array.isArray(items)
}

/**
 * The items that are valid for a model. Invalid ones are left out and reported: one bad record must not cost the whole
 * list. In production the library skips this validation, and the record would break its page later. The check takes a
 * tenth of the time of creating the list.
 */
export function onlyValid<Item>(type: IAnyType, items: readonly Item[]): Item[] {
  if (!isList(type, items)) return []
  const bad: Item[] = []
  const good = items.filter((item) => !removeNulls(type, item).length || !bad.push(item))
  if (bad.length) recordError(new Error(`${type.name}: ${bad.length} left out, see ${getBadFields(type, bad[0])}`))
  return good
}

/** Replaces a list by the server's. Without a list in the response it stays unchanged. */
export function replaceItems<Type extends IAnyType>(
  list: IMSTArray<Type>,
  items: readonly (SnapshotIn<Type> | SnapshotOrInstance<Type>)[],
) {
  const type = getChildType(list)
  if (!isList(type, items)) return []
  const good = onlyValid(type, items)
  list.replace(good as Type['Type'][])
  return good
}

/** Same for a map, in the server's order. Records without an id are skipped silently. */
export function replaceById<Item, Key extends keyof Item>(
  map: IStateTreeNode & { replace(entries: unknown): void },
  items: readonly Item[],
  key: Key,
) {
  const type = getChildType(map)
  if (!isList(type, items)) return []
  const good = onlyValid(
    type,
    items.filter((item) => item?.[key]),
  )
  map.replace(good.map((item) => [item[key], item]))
  return good
}
