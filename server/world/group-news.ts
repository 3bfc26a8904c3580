import { push } from '../live/push'
import type { GroupInvite } from './group-invites'
import { type Group, groups } from './groups'
import { notify } from './notifications'
import { people } from './people'
import type { Post } from './posts'
import type { World } from './world'

const nameOf = (world: World, id: string) => `<b>${people(world).get(id)?.username}</b>`

/** After a change of members, roles or name, silently makes the members' apps reload the group. */
export function tellGroup(world: World, { id: group_id, members }: Group, ...removed: string[]) {
  for (const to of [...members.keys(), ...removed])
    push(world, to, { data: { data_push_type: 'group_updated', group_id } })
}

export const tellOfAcceptance = (world: World, { id: group_id, name }: Group, { from, to }: GroupInvite) =>
  notify(world, from, to, {
    notification_type: 'group_invite_accept',
    title: `${nameOf(world, to)} joined <b>${name}</b>`,
    category: 'Group',
    data: { object_type: 'group', object_id: group_id, group_id, from_user_id: to },
  })

export function tellOfGroupPost(world: World, { id, user_id, group_id }: Post) {
  const group = groups(world).get(group_id ?? '')
  for (const to of group?.members.keys() ?? [])
    if (group && to !== user_id)
      notify(world, to, user_id, {
        notification_type: 'group_media_created',
        title: `${nameOf(world, user_id)} posted in <b>${group.name}</b>`,
        category: 'Group',
        data: { object_type: 'user-media', object_id: id, group_id: group.id, from_user_id: user_id },
      })
}
