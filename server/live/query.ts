import { isBranch, keysOf, read, type Tree } from './tree'

/** A query in the client's protocol, with its short field names. */
export interface Query {
  /** Ordered by a path below each child, by ".key" or by ".value". */
  i?: string
  /** The lower bound as value and key, and whether it is inclusive. */
  sp?: Tree
  sn?: string
  sin?: boolean
  /** The upper bound. */
  ep?: Tree
  en?: string
  ein?: boolean
  /** The maximum count, from the start or the end. */
  l?: number
  vf?: 'l' | 'r'
}

const isText = (value: unknown) => value === undefined || typeof value === 'string'

/** Whether a client has sent a valid query: bounds and the limit are plain values, the index and keys are strings. */
export const isQuery = (sent: unknown): sent is Query | undefined =>
  sent === undefined ||
  (isBranch(sent) && ![sent.sp, sent.ep, sent.l].some(isBranch) && [sent.i, sent.sn, sent.en].every(isText))

interface Row {
  key: string
  value: Tree
}

const FIRST_KEY = '[MIN_NAME]'
const LAST_KEY = '[MAX_NAME]'

export function select(tree: Tree, query: Query = {}): Tree {
  if (query.sp === undefined && query.ep === undefined && query.l === undefined) return tree
  if (!isBranch(tree)) return null
  const { i: index = '.priority', sin: withFirst = true, ein: withLast = true } = query
  const first = query.sp !== undefined && bound(index, query.sp, query.sn ?? FIRST_KEY)
  const last = query.ep !== undefined && bound(index, query.ep, query.en ?? LAST_KEY)
  const orderValue = orderedBy(index)
  const rows = Object.entries(tree)
    .map(([key, child]) => ({ key, value: orderValue(child) }))
    .filter((row) => !first || compareRows(row, first) >= (withFirst ? 0 : 1))
    .filter((row) => !last || compareRows(row, last) <= (withLast ? 0 : -1))
    .sort(compareRows)
  const { l: limit = rows.length } = query
  const chosen = query.vf === 'r' ? rows.slice(Math.max(0, rows.length - limit)) : rows.slice(0, limit)
  return chosen.length ? Object.fromEntries(chosen.map(({ key }) => [key, tree[key] ?? null])) : null
}

/** When ordering by key, the client sends the bound's key in place of a value. */
const bound = (index: string, value: Tree, key: string): Row =>
  index === '.key' ? { key: String(value), value: null } : { key, value }

function orderedBy(index: string): (child: Tree) => Tree {
  if (index === '.value') return (child) => child
  const path = keysOf(index)
  return index.startsWith('.') ? () => null : (child) => read(child, path)
}

const compareRows = (a: Row, b: Row) => Math.sign(compareValues(a.value, b.value) || compareKeys(a.key, b.key))

function compareValues(a: Tree, b: Tree) {
  const difference = kindOrder(a) - kindOrder(b)
  if (difference || a === b || a === null || b === null || isBranch(a)) return difference
  return a < b ? -1 : 1
}

function kindOrder(value: Tree) {
  if (value === null) return 0
  if (typeof value === 'boolean') return value ? 2 : 1
  return typeof value === 'number' ? 3 : typeof value === 'string' ? 4 : 5
}

/** Integers first, by size; then the other keys as text. */
function compareKeys(a: string, b: string) {
  if (a === b) return 0
  if (a === FIRST_KEY || b === LAST_KEY) return -1
  if (a === LAST_KEY || b === FIRST_KEY) return 1
  const isNumber = (key: string) => /^(0|-?[1-9]\d{0,9})$/.test(key)
  if (isNumber(a) && isNumber(b)) return Number(a) - Number(b)
  if (isNumber(a) || isNumber(b)) return isNumber(a) ? -1 : 1
  return a < b ? -1 : 1
}
