/** The server orders categories and their settings. */
export const inOrder = <Item extends { order: number | null }>(items?: { values(): Iterable<Item> }) =>
  [...(items?.values() ?? [])].sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
