import { forgetOwner } from './forget'
import type { Person } from './people'
import { onDeletion, stateSlice, type World } from './world'

type Muted = Record<string, string[]>

const mutes = stateSlice(() => new Map<Person, Muted>())
onDeletion(mutes, (all, person) => {
  forgetOwner(all, person)
  for (const muted of all.values()) muted.user = (muted.user ?? []).filter((id) => id !== person)
})

/** Ids of muted objects by type, for each user. */
export const mutedBy = (world: World, person: Person): Muted => mutes(world).get(person) ?? {}

export function setMuted(world: World, person: Person, type: string, id: string, isMuted: boolean) {
  const muted = mutedBy(world, person)
  const others = (muted[type] ?? []).filter((one) => one !== id)
  mutes(world).set(person, { ...muted, [type]: isMuted ? [...others, id] : others })
}
