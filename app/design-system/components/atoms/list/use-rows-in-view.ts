import { useCallback, useEffect, useRef, useState } from 'react'
import type { ListProps } from './list.types'
import { watchRows } from './rows-in-view'

type Watched<Item> = Pick<ListProps<Item>, 'data' | 'keyExtractor' | 'onViewableItemsChanged' | 'viewableShare'>

/** Milliseconds between two checks, because a list scrolls at every frame. */
const PAUSE = 100

/** The visible part of a list. Positions are relative to the top of its first row. */
export interface Screenful {
  top: number
  bottom: number
  first: number
  last: number
  placeOf(index: number): { y: number; height: number } | undefined
}

/** Call the returned function whenever the list was scrolled or laid out. */
export const useRowsInView = <Item>(look: () => Screenful | null | undefined, props: Watched<Item>) => {
  const latest = useRef({ props, look })
  latest.current = { props, look }
  const [watch] = useState(() =>
    watchRows<Item>((changed) => latest.current.props.onViewableItemsChanged?.({ changed })),
  )
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(
    () => () => {
      clearTimeout(timer.current)
      watch.stop()
    },
    [watch],
  )

  return useCallback(() => {
    if (!latest.current.props.onViewableItemsChanged) return
    timer.current ??= setTimeout(() => {
      timer.current = undefined
      const { props, look } = latest.current
      const screenful = look()
      if (screenful) watch.update(rowsInView(screenful, props))
    }, PAUSE)
  }, [watch])
}

const rowsInView = <Item>(
  { top, bottom, first, last, placeOf }: Screenful,
  { data, keyExtractor, viewableShare = 0.6 }: Watched<Item>,
): [string, Item][] => {
  const start = Math.max(first, 0)
  return (data ?? []).slice(start, last + 1).flatMap((item, place): [string, Item][] => {
    const index = start + place
    const row = placeOf(index)
    const shown = row ? Math.min(row.y + row.height, bottom) - Math.max(row.y, top) : 0
    // For a row taller than the screen, such as a portrait video, the share refers to the screen's height.
    const whole = Math.min(row?.height ?? 0, bottom - top)
    return shown > 0 && shown >= whole * viewableShare ? [[keyExtractor(item, index), item]] : []
  })
}
