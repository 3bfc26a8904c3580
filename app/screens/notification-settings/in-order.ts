/** Sorts categories or settings in the server's order. */
export const inOrder = <Item extends { order: number | null }>(items?: { values(): Iterable<Item> }) =>
  [...(items?.values() ?? [])].sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
