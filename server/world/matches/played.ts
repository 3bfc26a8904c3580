import type { World } from '../world'
import type { Match } from './matches'

/** Plays each match once, when somebody first asks how it went. */
export function played<T>(play: (world: World, match: Match) => T) {
  const results = new WeakMap<Match, T>()
  return (world: World, match: Match) => {
    const known = results.get(match) ?? play(world, match)
    results.set(match, known)
    return known
  }
}
