import { delayUpdate } from 'app/platform/lifecycle/hold-open'
import { useHoldOpen } from 'app/platform/lifecycle/use-hold-open'
import { includesText } from 'app/utils/text'
import { useMemo, useState } from 'react'

export interface Pickable {
  id: string
}

interface Options<Item> {
  /** Single choice: a new one replaces the last. */
  isSingle?: boolean
  initial?: readonly Item[]
}

/** The state of a picker: the chosen items, in order, and the search text. */
export function usePicker<Item extends Pickable>({ isSingle = false, initial = [] }: Options<Item> = {}) {
  const [searchText, setSearchText] = useState('')
  const [picked, setPicked] = useState<ReadonlyMap<string, Item>>(() => new Map(initial.map((item) => [item.id, item])))
  const [before] = useState(picked)
  useHoldOpen(picked !== before && picked.size > 0, delayUpdate)

  return useMemo(
    () => ({
      searchText,
      setSearchText,
      /** Items stay chosen while the search hides them. */
      chosen: [...picked.values()],
      isChosen: ({ id }: Pickable) => picked.has(id),
      toggle: (item: Item) =>
        setPicked((before) => {
          const after = new Map(isSingle ? [] : before)
          if (before.has(item.id)) after.delete(item.id)
          else after.set(item.id, item)
          return after
        }),
    }),
    [searchText, picked, isSingle],
  )
}

export type Picker<Item extends Pickable> = ReturnType<typeof usePicker<Item>>

/** Items whose name contains the text, ignoring case. */
export const findByName = <Item>(items: readonly Item[], text: string, nameOf: (item: Item) => string | null) =>
  items.filter((item) => includesText(nameOf(item) ?? '', text))
