import type { ApplauseCounts } from 'app/api/records/posts'
import { forgetOwner } from './forget'
import type { Person } from './people'
import { onDeletion, stateSlice, type World } from './world'

/** Applause counts by "type id" and user. */
const applause = stateSlice(() => new Map<string, Map<Person, number>>())
onDeletion(applause, (all, person) => {
  for (const given of all.values()) forgetOwner(given, person)
})

export const applauseFor = (world: World, type: string, id: string) => {
  const key = `${type} ${id}`
  const given = applause(world).get(key) ?? new Map<Person, number>()
  applause(world).set(key, given)
  return given
}

export function countApplause(given: Map<Person, number>, me: Person): ApplauseCounts {
  const totalApplause = [...given.values()].reduce((sum, count) => sum + count, 0)
  return { totalApplause, userApplause: given.get(me) ?? 0 }
}
