/** "full" has sample content for newcomers; "bare" only the people. */
export type WorldKind = 'full' | 'bare'

/** The server's whole state. A reset replaces it. */
export class World {
  private readonly parts = new Map<object, unknown>()
  readonly begunAt = Date.now()

  /** @param url the server's address, for URLs that it returns */
  constructor(
    readonly url: string,
    private readonly kind: WorldKind = 'full',
    /** To the terminal. */
    readonly log: (line: string) => void = () => {},
  ) {}

  part<T>(make: (world: World) => T, seed?: (state: T, world: World) => void): T {
    if (!this.parts.has(make)) {
      const state = make(this)
      this.parts.set(make, state)
      if (this.kind === 'full') seed?.(state, this)
    }
    return this.parts.get(make) as T
  }
}

/**
 * Declares a part of the server's state: `const posts = stateSlice(() => new Map<string, Post>(), addSomePosts)`, read and
 * changed as `posts(world)`. `seed` adds sample content; a bare world goes without.
 */
export const stateSlice =
  <T>(make: (world: World) => T, seed?: (state: T, world: World) => void) =>
  (world: World): T =>
    world.part(make, seed)

/** Prepares each part to forget a person. Runs for all parts first: it seeds them, and seeds refer to people. */
const forgetting: ((world: World) => (person: string) => void)[] = []

/** Declares how a part forgets a person who has deleted their account. Belongs next to each part that names people. */
export const onDeletion = <T>(part: (world: World) => T, forget: (state: T, person: string, world: World) => void) =>
  void forgetting.push((world) => {
    const state = part(world)
    return (person) => forget(state, person, world)
  })

const RETRY = 60_000

/** If a part fails, the others still forget the person, and it is retried until it succeeds. */
export function forgetEverywhere(world: World, person: string, parts = forgetting.map((prepare) => prepare(world))) {
  const failed = parts.filter((forget) => {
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
