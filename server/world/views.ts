import type { Person } from './people'
import { part } from './world'

/** What each person has seen, as "type id". */
const views = part(() => new Map<Person, Set<string>>())

export const viewsOf = (world: Parameters<typeof views>[0], person: Person) => {
  const seen = views(world).get(person) ?? new Set<string>()
  views(world).set(person, seen)
  return seen
}
