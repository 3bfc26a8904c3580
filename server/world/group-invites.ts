import { randomUUID } from 'node:crypto'
import type { Group } from './groups'
import { notify, withdrawRequest } from './notifications'
import { people } from './people'
import { part, type World } from './world'

export interface GroupInvite {
  id: string
  group: string
  from: string
  to: string
}

export const groupInvites = part(() => new Map<string, GroupInvite>())

/** One for each person, whoever asks: the last sender is named. The same sender's second one changes nothing. */
export function inviteToGroup(world: World, { id: group, name, members }: Group, from: string, to: string) {
  if (!people(world).has(to) || members.has(to)) return
  const known = [...groupInvites(world).values()].find((one) => one.group === group && one.to === to)
  if (known?.from === from) return
  const id = known?.id ?? randomUUID()
  groupInvites(world).set(id, { id, group, from, to })
  const username = people(world).get(from)?.username ?? ''
  notify(world, to, {
    notification_type: 'group_invite',
    title: `<b>${username}</b> invited you to <b>${name}</b>`,
    category: 'Request',
    data: {
      object_type: 'group-invite',
      object_id: id,
      group_invite_id: id,
      group_id: group,
      groupName: name,
      username,
      from_user_id: from,
    },
  })
}

export function settleGroupInvite(world: World, { members }: Group, { id, to }: GroupInvite, isAccepted: boolean) {
  groupInvites(world).delete(id)
  withdrawRequest(world, to, id)
  if (isAccepted) members.add(to)
}
