/** What a table has under a name from outside. Every object also answers to "constructor", "__proto__" and so on. */
export const entryOf = <Value>(table: Record<string, Value>, name: string): Value | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined
