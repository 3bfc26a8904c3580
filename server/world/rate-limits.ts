import { forgetKeys } from './forget'
import { onDeletion, stateSlice, type World } from './world'

export const HOUR = 3_600_000
export const DAY = 24 * HOUR

/** Limits how often something can be done within a time, counted by key, such as "ana ben". */
export function limit(most: number, duration: number) {
  const counts = stateSlice(() => new Map<string, { count: number; until: number }>())
  onDeletion(counts, forgetKeys)
  const countOf = (world: World, key: string) => {
    const known = counts(world).get(key)
    return known && known.until > Date.now() ? known : { count: 0, until: Date.now() + duration }
  }
  const change = (by: number) => (world: World, key: string) => {
    const { count, until } = countOf(world, key)
    counts(world).set(key, { count: Math.max(0, count + by), until })
  }
  return {
    isUsed: (world: World, key: string) => countOf(world, key).count > 0,
    isReached: (world: World, key: string) => countOf(world, key).count >= most,
    add: change(1),
    takeBack: change(-1),
    forget: (world: World, key: string) => counts(world).delete(key),
  }
}
