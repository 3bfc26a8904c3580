import { endConversation, joinConversation, leaveConversation } from './conversations'
import { type GroupInvite, groupInvites } from './group-invites'
import { tellGroup, tellOfAcceptance } from './group-news'
import { chatOf, type GivenRole, type Group, groups, newGroup } from './groups'
import { withdrawRequest } from './notifications'
import { posts, removePost } from './posts'
import { deleteUpload } from './uploads'
import { onDeletion, type World } from './world'

/** An admin, or else the longest-standing member, replaces a deleted owner. Without members, the group is deleted. */
onDeletion(groups, (all, person, world) => {
  for (const group of all.values()) {
    const { members, banned } = group
    const role = members.get(person)?.role
    members.delete(person)
    banned.delete(person)
    const [heir] = ['owner', 'admin', 'member'].flatMap((rank) => [...members].filter(([, one]) => one.role === rank))
    if (!heir) endGroup(world, group)
    else if (role === 'owner') members.set(heir[0], { role, by: heir[0] })
    for (const place of [...members.values(), ...banned.values()]) if (place.by === person) place.by = ''
    if (role) tellGroup(world, group)
  }
})

export function createGroup(world: World, name: string, img_url: string | null, owner: string) {
  const group = newGroup(name, owner, img_url)
  groups(world).set(group.id, group)
  chatOf(world, group)
  return group
}

/** Also deletes the posts and pictures, whose URLs the members know. */
function endGroup(world: World, { id, img_url }: Group) {
  groups(world).delete(id)
  deleteUpload(world, img_url ?? '')
  for (const post of posts(world).values()) if (post.group_id === id) removePost(world, post)
}

export function changeGroup(
  world: World,
  group: Group,
  changes: Partial<Pick<Group, 'name' | 'img_url' | 'isPublic'>>,
) {
  if (changes.img_url && changes.img_url !== group.img_url) deleteUpload(world, group.img_url ?? '')
  Object.assign(group, changes)
  chatOf(world, group).name = group.name
  tellGroup(world, group)
}

function addMember(world: World, group: Group, person: string, role: 'admin' | 'member', by: string) {
  group.members.set(person, { role, by })
  joinConversation(world, chatOf(world, group), person)
}

/** Also lifts a ban. */
export function removeFromGroup(world: World, group: Group, person: string) {
  group.members.delete(person)
  group.banned.delete(person)
  leaveConversation(world, chatOf(world, group), person)
  tellGroup(world, group, person)
}

export function setGroupRole(world: World, group: Group, person: string, role: GivenRole, by: string) {
  if (role === 'banned') {
    removeFromGroup(world, group, person)
    group.banned.set(person, { role, by })
  } else {
    addMember(world, group, person, role, by)
    tellGroup(world, group)
  }
}

function withdrawInvite(world: World, { id, to }: GroupInvite) {
  groupInvites(world).delete(id)
  withdrawRequest(world, to, id)
}

export function settleGroupInvite(world: World, group: Group, invite: GroupInvite, isAccepted: boolean) {
  withdrawInvite(world, invite)
  if (isAccepted) {
    addMember(world, group, invite.to, 'member', invite.from)
    tellOfAcceptance(world, group, invite)
  }
  tellGroup(world, group)
}

export function deleteGroup(world: World, group: Group) {
  endGroup(world, group)
  for (const invite of groupInvites(world).values()) if (invite.group === group.id) withdrawInvite(world, invite)
  const chat = chatOf(world, group)
  for (const member of group.members.keys()) leaveConversation(world, chat, member)
  endConversation(world, chat)
  tellGroup(world, group)
}
