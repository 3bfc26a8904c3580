/** A map of the tree becomes what the server sent, in its order. Records that came without an id are left out. */
export function replaceById<Item, Key extends keyof Item>(
  map: { replace(entries: unknown): void },
  items: Item[],
  key: Key,
) {
  const known = items.filter((item) => item[key])
  map.replace(known.map((item) => [item[key], item]))
  return known
}
