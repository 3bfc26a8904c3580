/** "full" is as a newcomer should find it; a bare world has the people and nothing that they made. */
export type WorldKind = 'full' | 'bare'

/** All that the server knows. A reset puts a new world in its place. */
export class World {
  private readonly parts = new Map<object, unknown>()

  /** @param url where the server answers, for addresses that it hands out */
  constructor(
    readonly url: string,
    private readonly kind: WorldKind = 'full',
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
 * One kind of thing that the server remembers: `const posts = part(() => new Map<string, Post>(), addSomePosts)`, read
 * and changed as `posts(world)`. `seed` adds what makes the world look lived in; a bare world goes without.
 */
export const part =
  <T>(make: (world: World) => T, seed?: (state: T, world: World) => void) =>
  (world: World): T =>
    world.part(make, seed)
