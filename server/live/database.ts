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

/** One live database: a tree, and those who watch parts of it. */
export class Database {
  private tree: Tree = null
  private readonly watches = new Set<Watch>()

  get(path: string, query?: Query) {
    return select(read(this.tree, keysOf(path)), query)
  }

  /** Applies changes together, then shows each watcher its whole value if it differs from the last one seen. */
  change(changes: Change[]) {
    const now = Date.now()
    for (const { path, value } of changes) this.tree = write(this.tree, keysOf(path), kept(value, now))
    for (const watch of this.watches) this.show(watch)
  }

  /** Shows the value at once; returns how to stop. */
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

const databases = part(() => new Map<string, Database>())

/** Each name is a database of its own; created on first use. */
export function databaseNamed(world: Parameters<typeof databases>[0], name: string) {
  const all = databases(world)
  const database = all.get(name) ?? new Database()
  all.set(name, database)
  return database
}
