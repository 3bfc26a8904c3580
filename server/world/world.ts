/** "full" has sample content for newcomers; "bare" only the people. */
export type WorldKind = 'full' | 'bare'

/** The server's whole state. A reset replaces it. */
export class World {
  private readonly slices = new Map<object, unknown>()
  readonly begunAt = Date.now()

  /** @param url the server's address, for URLs that it returns */
  constructor(
    readonly url: string,
    private readonly kind: WorldKind = 'full',
    /** To the terminal. */
    readonly log: (line: string) => void = () => {},
  ) {}

  slice<T>(make: (world: World) => T, seed?: (state: T, world: World) => void): T {
    if (!this.slices.has(make)) {
      const state = make(this)
      this.slices.set(make, state)
      if (this.kind === 'full') seed?.(state, this)
    }
    return this.slices.get(make) as T
  }
}

/**
 * Declares a slice of the server's state: `const posts = stateSlice(() => new Map<string, Post>(), addSomePosts)`, read
 * and changed as `posts(world)`. `seed` adds sample content; a bare world goes without.
 */
export const stateSlice =
  <T>(make: (world: World) => T, seed?: (state: T, world: World) => void) =>
  (world: World): T =>
    world.slice(make, seed)

/** Prepares each slice to forget a person. Runs for all slices first: it seeds them, and seeds refer to people. */
const forgetting: ((world: World) => (person: string) => void)[] = []

/** Declares how a slice forgets a person who has deleted their account. Belongs next to slices that name people. */
export const onDeletion = <T>(slice: (world: World) => T, forget: (state: T, person: string, world: World) => void) =>
  void forgetting.push((world) => {
    const state = slice(world)
    return (person) => forget(state, person, world)
  })

const RETRY = 60_000

/** If a slice fails, the others still forget the person, and it is retried until it succeeds. */
export function forgetEverywhere(world: World, person: string, slices = forgetting.map((prepare) => prepare(world))) {
  const failed = slices.filter((forget) => {
    try {
      forget(person)
      return false
    } catch (error) {
      console.error(error)
      return true
    }
  })
  if (failed.length) setTimeout(() => forgetEverywhere(world, person, failed), RETRY).unref()
}
