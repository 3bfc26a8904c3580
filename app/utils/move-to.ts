/** The list with this item at another place, counted from 0. */
export function moveTo<Item>(list: readonly Item[], item: Item, place: number): Item[] {
  const others = list.filter((one) => one !== item)
  return [...others.slice(0, place), item, ...others.slice(place)]
}
