import { randomUUID } from 'node:crypto'
import { pictureUrl } from '../pictures/picture-url'
import { type Conversation, conversations, openConversation } from './conversations'
import { crowdId } from './crowd'
import { groupSeeds } from './group-seeds'
import { stateSlice, type World } from './world'

/** Roles that can be given to others. "banned" is stored separately, since banned users aren't members. */
export const givenRoles = ['admin', 'member', 'banned'] as const
export type GivenRole = (typeof givenRoles)[number]

interface Place<Role> {
  role: Role
  /** Who gave it. */
  by: string
}

/** People who play together. Only they see its page, its posts and its chat. People are referenced by id. */
export interface Group {
  id: string
  name: string
  img_url: string | null
  isPublic: boolean
  /** In joining order. */
  members: Map<string, Place<'owner' | 'admin' | 'member'>>
  banned: Map<string, Place<'banned'>>
}

export const groups = stateSlice(
  () => new Map<string, Group>(),
  (all, world) => {
    for (const { id, name, people, isPublic = false, hasPicture } of groupSeeds) {
      const [owner, admins, members] = people
      const group = newGroup(name, crowdId(owner), hasPicture ? pictureUrl(world, 'emblems', id) : null)
      for (const one of admins) group.members.set(crowdId(one), { role: 'admin', by: crowdId(owner) })
      for (const one of members) group.members.set(crowdId(one), { role: 'member', by: crowdId(owner) })
      all.set(id, { ...group, id, isPublic })
    }
  },
)
export const newGroup = (name: string, owner: string, img_url: string | null = null): Group => ({
  id: randomUUID(),
  name,
  img_url,
  isPublic: false,
  members: new Map([[owner, { role: 'owner', by: owner }]]),
  banned: new Map(),
})

const member = ['invite_to_group', 'post_to_group']
const permissions = {
  owner: [...member, 'manage_group', 'delete_group'],
  admin: [...member, 'manage_group'],
  member,
}

export const groupPermissions = ({ members }: Group, person: string) => {
  const place = members.get(person)
  return place ? permissions[place.role] : []
}

export const groupsOf = (world: World, person: string) =>
  [...groups(world).values()].filter(({ members }) => members.has(person))

/** Whether the content belongs to a group that the person isn't in. */
export const isOutside = (world: World, group: string | null | undefined, person: string) =>
  Boolean(group) &&
  !groups(world)
    .get(group ?? '')
    ?.members.has(person)

export const mayInGroup = (world: World, group: string, person: string, permission: string) => {
  const known = groups(world).get(group)
  return Boolean(known && groupPermissions(known, person).includes(permission))
}

/** The group's chat, which is opened when first needed. */
export function chatOf(world: World, { id, name, members }: Group): Conversation {
  const known = [...conversations(world).values()].find(
    ({ context, objectId }) => context === 'groups' && objectId === id,
  )
  return known ?? openConversation(world, members.keys(), { context: 'groups', name, objectId: id })
}
