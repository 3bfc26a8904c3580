import { forgetOwner } from './forget'
import type { Person } from './people'
import { onDeletion, stateSlice } from './world'

/** What each person has seen, as "type id". */
const views = stateSlice(() => new Map<Person, Set<string>>())
onDeletion(views, forgetOwner)

export const viewsOf = (world: Parameters<typeof views>[0], person: Person) => {
  const seen = views(world).get(person) ?? new Set<string>()
  views(world).set(person, seen)
  return seen
}
