import { randomUUID } from 'node:crypto'
import { isBlockedBetween } from './blocks'
import { forgetRecords } from './forget'
import type { Group } from './groups'
import { notify } from './notifications'
import { people } from './people'
import { onDeletion, stateSlice, type World } from './world'

export interface GroupInvite {
  id: string
  group: string
  from: string
  to: string
}

export const groupInvites = stateSlice(() => new Map<string, GroupInvite>())
onDeletion(groupInvites, forgetRecords('from', 'to'))

export const invitesTo = (world: World, { id }: Group) =>
  [...groupInvites(world).values()].filter(({ group }) => group === id)

/**
 * A person has at most one invitation to a group: a new sender replaces the previous one, while a second invitation by
 * the same sender does nothing. Returns the invitation if it was sent.
 */
export function inviteToGroup(world: World, group: Group, from: string, to: string) {
  if (!people(world).has(to) || group.members.has(to) || group.banned.has(to) || isBlockedBetween(world, from, to))
    return
  const known = invitesTo(world, group).find((one) => one.to === to)
  if (known?.from === from) return
  const invite: GroupInvite = { id: known?.id ?? randomUUID(), group: group.id, from, to }
  groupInvites(world).set(invite.id, invite)
  const username = people(world).get(from)?.username ?? ''
  notify(world, to, from, {
    notification_type: 'group_invite',
    title: `<b>${username}</b> invited you to <b>${group.name}</b>`,
    category: 'Request',
    data: {
      object_type: 'group-invite',
      object_id: invite.id,
      group_invite_id: invite.id,
      group_id: group.id,
      groupName: group.name,
      username,
      from_user_id: from,
    },
  })
  return invite
}
