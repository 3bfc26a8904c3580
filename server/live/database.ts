import { stateSlice } from '../world/world'
import { type Query, select } from './query'
import { isBranch, kept, keysOf, read, type Tree, write } from './tree'

export interface Change {
  path: string
  value: unknown
}

interface Watch {
  path: string
  query?: Query
  see(value: Tree): void
  /** After the first value, only changed children are sent: not a whole chat for each message. Null means deleted. */
  seeChildren(changed: Record<string, Tree>): void
  seen?: Tree
}

/** A live database: a tree with listeners on its paths. */
export class Database {
  private tree: Tree = null
  private readonly watches = new Set<Watch>()
  private readonly guards = new Set<() => void>()

  get(path: string, query?: Query) {
    return select(read(this.tree, keysOf(path)), query)
  }

  /** The whole tree as it would be after the changes. */
  preview(changes: Change[]) {
    const now = Date.now()
    return changes.reduce((tree, { path, value }) => write(tree, keysOf(path), kept(value, now)), this.tree)
  }

  /** Applies changes in one step, then notifies each listener whose value differs from the last one sent. */
  change(changes: Change[]) {
    this.tree = this.preview(changes)
    for (const guard of this.guards) guard()
    const paths = changes.map(({ path }) => keysOf(path))
    for (const watch of this.watches) if (paths.some((path) => concerns(path, keysOf(watch.path)))) this.show(watch)
  }

  /** Calls back after each change, before any listener is notified; returns the unsubscribe function. */
  onChange(guard: () => void) {
    this.guards.add(guard)
    return () => void this.guards.delete(guard)
  }

  /** Calls back with the value at once; returns the unsubscribe function. */
  watch(watch: Watch) {
    this.watches.add(watch)
    this.show(watch)
    return () => void this.watches.delete(watch)
  }

  private show(watch: Watch) {
    const value = this.get(watch.path, watch.query)
    const { seen } = watch
    watch.seen = value
    if (!isBranch(value) || !isBranch(seen)) {
      if (value !== seen) watch.see(value)
      return
    }
    const changed = Object.keys({ ...seen, ...value }).filter((key) => !isSame(seen[key], value[key]))
    if (changed.length) watch.seeChildren(Object.fromEntries(changed.map((key) => [key, value[key] ?? null])))
  }
}

const isSame = (one?: Tree, other?: Tree) => one === other || JSON.stringify(one) === JSON.stringify(other)

/** Whether one path contains the other. */
const concerns = (one: string[], other: string[]) => one.every((key, at) => at >= other.length || key === other[at])

const databases = stateSlice(() => new Map<string, Database>())

/** Each name is a separate database, created lazily. */
export function databaseNamed(world: Parameters<typeof databases>[0], name: string) {
  const all = databases(world)
  const database = all.get(name) ?? new Database()
  all.set(name, database)
  return database
}
