import { part } from '../world/world'
import { type Query, select } from './query'
import { kept, keysOf, read, type Tree, write } from './tree'

export interface Change {
  path: string
  value: unknown
}

interface Watch {
  path: string
  query?: Query
  see(value: Tree): void
  seen?: string
}

/** A live database: a tree with listeners on its paths. */
export class Database {
  private tree: Tree = null
  private readonly watches = new Set<Watch>()

  get(path: string, query?: Query) {
    return select(read(this.tree, keysOf(path)), query)
  }

  /** Applies changes in one step, then notifies each listener whose value differs from the last one sent. */
  change(changes: Change[]) {
    const now = Date.now()
    for (const { path, value } of changes) this.tree = write(this.tree, keysOf(path), kept(value, now))
    const paths = changes.map(({ path }) => keysOf(path))
    for (const watch of this.watches) if (paths.some((path) => concerns(path, keysOf(watch.path)))) this.show(watch)
  }

  /** Calls back with the value at once; returns the unsubscribe function. */
  watch(watch: Watch) {
    this.watches.add(watch)
    this.show(watch)
    return () => void this.watches.delete(watch)
  }

  private show(watch: Watch) {
    const value = this.get(watch.path, watch.query)
    const text = JSON.stringify(value)
    if (text === watch.seen) return
    watch.seen = text
    watch.see(value)
  }
}

/** Whether one of them lies within the other. */
const concerns = (one: string[], other: string[]) => one.every((key, at) => at >= other.length || key === other[at])

const databases = part(() => new Map<string, Database>())

/** Each name is a separate database, created lazily. */
export function databaseNamed(world: Parameters<typeof databases>[0], name: string) {
  const all = databases(world)
  const database = all.get(name) ?? new Database()
  all.set(name, database)
  return database
}
