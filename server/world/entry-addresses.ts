import { onDeletion, stateSlice, type World } from './world'

/** Whom each mail address has let into a community, as "community address". */
const owners = stateSlice(() => new Map<string, string>())
onDeletion(owners, (all, person) => {
  for (const [key, owner] of all) if (owner === person) all.delete(key)
})

/** Ignores what follows a plus sign, since it reaches the same mailbox. */
const keyOf = (community: string, address: string) => `${community} ${address.toLowerCase().replace(/\+[^@]*/, '')}`

export const hasLetInAnother = (world: World, community: string, address: string, person: string) =>
  (owners(world).get(keyOf(community, address)) ?? person) !== person

export function rememberAddress(world: World, community: string, address: string, person: string) {
  if (!hasLetInAnother(world, community, address, person)) owners(world).set(keyOf(community, address), person)
}
