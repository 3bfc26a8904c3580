import type { FlashListRef } from '@shopify/flash-list'
import { type RefObject, useCallback, useEffect, useRef, useState } from 'react'
import type { ListProps } from './list.types'
import { watchRows } from './rows-in-view'

type Watched<Item> = Pick<ListProps<Item>, 'data' | 'keyExtractor' | 'onViewableItemsChanged' | 'viewableShare'>

/** Call the returned function whenever the list was scrolled or laid out. */
export const useRowsInView = <Item>(list: RefObject<FlashListRef<Item> | null>, props: Watched<Item>) => {
  const latest = useRef(props)
  latest.current = props
  const [watch] = useState(() => watchRows<Item>((changed) => latest.current.onViewableItemsChanged?.({ changed })))
  useEffect(() => watch.stop, [watch])

  return useCallback(() => {
    if (list.current && latest.current.onViewableItemsChanged) watch.update(rowsInView(list.current, latest.current))
  }, [list, watch])
}

const rowsInView = <Item>(
  list: FlashListRef<Item>,
  { data, keyExtractor, viewableShare = 0.6 }: Watched<Item>,
): [string, Item][] => {
  const top = list.getAbsoluteLastScrollOffset() - list.getFirstItemOffset()
  const bottom = top + list.getWindowSize().height
  const { startIndex, endIndex } = list.computeVisibleIndices()

  return (data ?? []).slice(Math.max(startIndex, 0), endIndex + 1).flatMap((item, place): [string, Item][] => {
    const index = Math.max(startIndex, 0) + place
    const row = list.getLayout(index)
    const shown = row ? Math.min(row.y + row.height, bottom) - Math.max(row.y, top) : 0
    return row && shown > 0 && shown >= row.height * viewableShare ? [[keyExtractor(item, index), item]] : []
  })
}
