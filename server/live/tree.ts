/** A node of the live database. Immutable; null means "no value". */
export type Tree = null | boolean | number | string | { [key: string]: Tree }

export const isBranch = (value: unknown): value is { [key: string]: Tree } =>
  typeof value === 'object' && value !== null

export const keysOf = (path: string) => path.split('/').filter(Boolean)

/** Normalises written data: fills in timestamps, turns arrays into numbered children, drops empty nodes. */
export function kept(value: unknown, now: number): Tree {
  if (!isBranch(value)) return (value ?? null) as Tree
  if (value['.sv'] === 'timestamp') return now
  const children = Object.entries(value)
    .map(([key, child]) => [key, kept(child, now)] as const)
    .filter(([, child]) => child !== null)
  return children.length ? Object.fromEntries(children) : null
}

export const read = (tree: Tree, path: string[]): Tree =>
  path.reduce<Tree>((at, key) => (isBranch(at) && Object.hasOwn(at, key) ? (at[key] ?? null) : null), tree)

export function write(tree: Tree, [key, ...rest]: string[], value: Tree): Tree {
  if (key === undefined) return value
  if (value === null && !isBranch(tree)) return tree
  const children = isBranch(tree) ? tree : {}
  const child = write(read(tree, [key]), rest, value)
  if (child !== null) return { ...children, [key]: child }
  const { [key]: _removed, ...others } = children
  return Object.keys(others).length ? others : null
}
