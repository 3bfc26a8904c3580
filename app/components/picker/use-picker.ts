import { useMemo, useState } from 'react'

export interface Pickable {
  id: string
}

interface Options<Item> {
  /** The last one pressed takes the place of the one before. */
  isSingle?: boolean
  initial?: readonly Item[]
}

/** What somebody is choosing from a list: the choice, in the order it was made, and the text they search for. */
export function usePicker<Item extends Pickable>({ isSingle = false, initial = [] }: Options<Item> = {}) {
  const [searchText, setSearchText] = useState('')
  const [picked, setPicked] = useState<ReadonlyMap<string, Item>>(() => new Map(initial.map((item) => [item.id, item])))

  return useMemo(
    () => ({
      searchText,
      setSearchText,
      /** They stay chosen while a search hides them. */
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

/** Those whose name holds the text anywhere, in small letters or capitals. */
export function findByName<Item>(items: readonly Item[], text: string, nameOf: (item: Item) => string | null) {
  const sought = text.trim().toLowerCase()
  return sought ? items.filter((item) => nameOf(item)?.toLowerCase().includes(sought)) : items
}
