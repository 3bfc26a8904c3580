import type { GroupInvitedMemberRecord, GroupMemberRecord, GroupRecord } from 'app/api/records/groups'
import type { Context } from 'hono'
import { changeGroup, createGroup, deleteGroup, removeFromGroup, settleGroupInvite } from '../world/group-changes'
import { type GroupInvite, groupInvites, invitesTo, inviteToGroup } from '../world/group-invites'
import { groups as allGroups, type Group, groupPermissions, groupsOf } from '../world/groups'
import { people } from '../world/people'
import type { World } from '../world/world'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { checkGroupName } from './group-names'
import { keepUpload } from './keep-upload'
import { file, flag, listOf, optional, readBody, text } from './read-body'

type Asked = Context<AppEnv>

const groupRecord = ({ id, name, img_url, isPublic }: Group): GroupRecord => ({
  id,
  name,
  img_url,
  public: isPublic,
})

/** Without those who have deleted their accounts. */
export const groupMembers = (world: World, ids: Iterable<string>) =>
  [...ids].flatMap((id): GroupMemberRecord[] => {
    const person = people(world).get(id)
    return person ? [{ user_id: id, username: person.username, profilePicUrl: person.profilePicUrl ?? '' }] : []
  })

/** The group in the path, for members who have the permission, if one is given. */
export function groupInPath(c: Asked, permission?: string) {
  const group = found(allGroups(c.var.world).get(c.req.param('id') ?? ''))
  const { id } = c.var.me
  if (!group.members.has(id) || (permission && !groupPermissions(group, id).includes(permission)))
    throw refuse(403, 'NotAuthorized')
  return group
}

const invitations = (world: World, invites: GroupInvite[]) =>
  invites.flatMap(({ id: group_invite_id, group: group_id, to }) =>
    groupMembers(world, [to]).map((person): GroupInvitedMemberRecord => ({ group_invite_id, group_id, ...person })),
  )

/** Without a picture, the field is missing or empty. */
const picture = (given: unknown) => (given ? file(given) : undefined)

const keepPicture = async (world: World, image?: File) => image && (await keepUpload(world, image)).url

export const groups = createRouter()
  .get('/groups', (c) => c.json(groupsOf(c.var.world, c.var.me.id).map(groupRecord)))
  .post('/groups', async (c) => {
    const { world, me } = c.var
    const { name, image } = await readBody(c, { name: text, image: picture })
    const checked = checkGroupName(world, name)
    return c.json(groupRecord(createGroup(world, checked, (await keepPicture(world, image)) ?? null, me.id)))
  })
  .post('/groups/name-check', async (c) => {
    const { name } = await readBody(c, { name: text })
    checkGroupName(c.var.world, name)
    return c.json({})
  })
  .get('/groups/:id', (c) => c.json(groupRecord(groupInPath(c))))
  .post('/groups/:id', async (c) => {
    const { world } = c.var
    const group = groupInPath(c, 'manage_group')
    const {
      name,
      image,
      public: isPublic,
    } = await readBody(c, { name: optional(text), image: picture, public: optional(flag) })
    const checked = name === undefined ? group.name : checkGroupName(world, name, group)
    const img_url = (await keepPicture(world, image)) ?? group.img_url
    changeGroup(world, group, { name: checked, img_url, isPublic: group.isPublic || isPublic === true })
    return c.json(groupRecord(group))
  })
  .delete('/groups/:id', (c) => {
    deleteGroup(c.var.world, groupInPath(c, 'delete_group'))
    return c.json({})
  })
  .get('/groups/:id/permissions', (c) => c.json(groupPermissions(groupInPath(c), c.var.me.id)))
  .post('/groups/:id/leave', (c) => {
    const { world, me } = c.var
    const group = groupInPath(c)
    if (group.members.get(me.id)?.role === 'owner') throw refuse(403, 'NotAuthorized', 'The owner can’t leave.')
    removeFromGroup(world, group, me.id)
    return c.json({})
  })

  .get('/group-invites-sent/:id', (c) => c.json(invitations(c.var.world, invitesTo(c.var.world, groupInPath(c)))))
  .post('/group-invites/:id', async (c) => {
    const { world, me } = c.var
    const group = groupInPath(c, 'invite_to_group')
    const { userIds } = await readBody(c, { userIds: listOf(text) })
    const sent = [...new Set(userIds)].flatMap((id) => inviteToGroup(world, group, me.id, id) ?? [])
    return c.json(invitations(world, sent))
  })
  .post('/group-invites/:id/:answer{accept|decline}', (c) => {
    const { world, me } = c.var
    const invite = found(groupInvites(world).get(c.req.param('id')))
    if (invite.to !== me.id) throw refuse(404, 'NotFound')
    const group = found(allGroups(world).get(invite.group))
    const isAccepted = c.req.param('answer') === 'accept'
    const isOpen = groupPermissions(group, invite.from).includes('invite_to_group')
    settleGroupInvite(world, group, invite, isAccepted && isOpen)
    if (isAccepted && !isOpen) throw refuse(404, 'NotFound')
    return c.json({})
  })
