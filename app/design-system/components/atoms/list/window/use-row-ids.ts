import { useRef } from 'react'
import type { ListProps } from '../list.types'
import type { RowId } from './row-places'

type Data<Item> = Pick<ListProps<Item>, 'data' | 'keyExtractor' | 'getItemType'>

interface Rows<Item> {
  items: readonly Item[]
  rows: readonly RowId[]
}

/** The data and its row ids. Each array stays the same object while its elements do. */
export function useRowIds<Item>({ data, keyExtractor, getItemType }: Data<Item>): Rows<Item> {
  const latest = useRef<Rows<Item>>({ items: [], rows: [] })
  const before = latest.current
  const items = [...(data ?? [])]
  if (isSame(items, before.items)) return before
  const rows = items.map((item, index): RowId => {
    const row = before.rows[index]
    if (row && item === before.items[index]) return row
    const key = keyExtractor(item, index)
    return row?.key === key ? row : { key, kind: getItemType?.(item, index) ?? '' }
  })
  latest.current = { items, rows: isSame(rows, before.rows) ? before.rows : rows }
  return latest.current
}

const isSame = (now: readonly unknown[], before: readonly unknown[]) =>
  now.length === before.length && now.every((entry, index) => entry === before[index])
