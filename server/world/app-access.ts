import { externalAccountOf } from './external-accounts'
import { forgetKeys } from './forget'
import { onDeletion, stateSlice, type World } from './world'

/** People whose name is reserved, and who aren't let in yet. */
export const waiting = stateSlice(
  () => new Set<string>(),
  (all) => all.add('user-eve'),
)
onDeletion(waiting, forgetKeys)

/** Addresses and accounts that were invited. Each lets one person in. */
const invited = stateSlice(
  () => new Set<string>(),
  (all) => all.add('eve@tolva.example').add('twitch eve_streams'),
)

export const isInvited = (world: World, address: string) => invited(world).has(address.toLowerCase())

export function letIn(world: World, person: string, invitation: string) {
  if (invited(world).delete(invitation.toLowerCase())) waiting(world).delete(person)
}

export function hasAccess(world: World, person: string) {
  if (!waiting(world).has(person)) return true
  letIn(world, person, externalAccountOf(world, person, 'twitch') ?? '')
  return !waiting(world).has(person)
}
