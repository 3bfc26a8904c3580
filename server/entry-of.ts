/** Looks up a name that comes from outside. Plain indexing would also find "constructor", "__proto__" and so on. */
export const entryOf = <Value>(table: Record<string, Value>, name: string): Value | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined
