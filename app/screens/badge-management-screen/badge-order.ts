import { compareText } from 'app/utils/compare-text'

/** The row between the displayed badges and the others. */
export const SEPARATOR = 'separator'

interface Badge {
  id: string
  display_name: string
  order_index: number | null
}
type Rows<Item> = (Item | typeof SEPARATOR)[]

/** How many badges a profile displays. */
const MOST_DISPLAYED = 4

/** The displayed badges in their order, the separator, the others by name. */
export const toRows = <Item extends Badge>(badges: readonly Item[]): Rows<Item> => {
  const placeOf = ({ order_index }: Badge) => order_index ?? Number.NaN
  return [
    ...badges.filter((badge) => placeOf(badge) >= 0).sort((one, other) => placeOf(one) - placeOf(other)),
    SEPARATOR,
    ...badges
      .filter(({ order_index }) => order_index === null)
      .sort((one, other) => compareText(one.display_name, other.display_name)),
  ]
}

/** Badges that were pushed past the last place fall below the separator. */
export function settle<Item>(rows: Rows<Item>): Rows<Item> {
  if (rows.indexOf(SEPARATOR) <= MOST_DISPLAYED) return rows
  const badges = rows.filter((row) => row !== SEPARATOR)
  return [...badges.slice(0, MOST_DISPLAYED), SEPARATOR, ...badges.slice(MOST_DISPLAYED)]
}

/** Moves a badge one place up or down. If all places are taken, a badge from below replaces the last one. */
export function step<Item>(rows: Rows<Item>, badge: Item, by: 1 | -1): Rows<Item> {
  const at = rows.indexOf(badge)
  const isFull = rows.indexOf(SEPARATOR) >= MOST_DISPLAYED
  const to = at + by - Number(by < 0 && isFull && rows[at - 1] === SEPARATOR)
  if (to < 0 || to >= rows.length) return rows
  const others = rows.filter((row) => row !== badge)
  return settle([...others.slice(0, to), badge, ...others.slice(to)])
}
