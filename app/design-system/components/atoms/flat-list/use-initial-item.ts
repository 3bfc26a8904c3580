import { type RefObject, useEffect, useRef } from 'react'
import type { ListHandle } from '../list'

/** Milliseconds for the rows to be laid out. */
const SETTLING = 500

/** Scrolls to the item once, as soon as the data contains it. */
export const useInitialItem = <Item>(
  list: RefObject<ListHandle | null>,
  data: readonly Item[] | null | undefined,
  item: Item | undefined,
  viewOffset: number,
) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latest = useRef({ data, viewOffset })
  latest.current = { data, viewOffset }

  useEffect(() => {
    if (timer.current || item === undefined || !data?.includes(item)) return
    timer.current = setTimeout(() => {
      const { data, viewOffset } = latest.current
      const index = data?.indexOf(item) ?? -1
      if (index >= 0) void list.current?.scrollToIndex({ index, viewOffset, animated: true })
    }, SETTLING)
  }, [data, item, list])

  useEffect(() => () => clearTimeout(timer.current), [])
}
