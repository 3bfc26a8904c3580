import type { GroupMemberRoleRecord } from 'app/api/records/groups'
import type { Context } from 'hono'
import { removeFromGroup, setGroupRole } from '../world/group-changes'
import { type Group, givenRoles } from '../world/groups'
import { people } from '../world/people'
import { type AppEnv, createRouter, refuse } from './create-router'
import { groupInPath, groupMembers } from './groups'
import { listOf, oneOf, readBody, record, text } from './read-body'

/** Refuses changes to the owner, oneself and non-members. To bring a banned user back, lift the ban and invite them. */
function checkOther({ var: { me } }: Context<AppEnv>, { members }: Group, person: string) {
  const role = members.get(person)?.role
  if (!role || role === 'owner' || person === me.id) throw refuse(403, 'NotAuthorized')
}

export const groupRoles = createRouter()
  .get('/roles/groups', (c) => c.json(givenRoles))

  .get('/groups/:id/roles', (c) => {
    const { world } = c.var
    const { members, banned } = groupInPath(c)
    return c.json(
      [...members, ...banned].flatMap(([id, { role, by }]) =>
        groupMembers(world, [id]).map((person): GroupMemberRoleRecord => {
          return { ...person, role, addedByUsername: people(world).get(by)?.username ?? '' }
        }),
      ),
    )
  })
  .post('/groups/:id/roles', async (c) => {
    const { world, me } = c.var
    const group = groupInPath(c, 'manage_group')
    const { roles } = await readBody(c, { roles: listOf(record({ user_id: text, role: oneOf(givenRoles) })) })
    const changes = roles.filter(({ user_id, role }) => role !== 'banned' || !group.banned.has(user_id))
    for (const { user_id } of changes) checkOther(c, group, user_id)
    for (const { user_id, role } of changes) setGroupRole(world, group, user_id, role, me.id)
    return c.json({})
  })
  .delete('/groups/:id/roles/:user', (c) => {
    const group = groupInPath(c, 'manage_group')
    const person = c.req.param('user')
    if (!group.members.has(person) && !group.banned.has(person)) throw refuse(404, 'NotFound')
    if (!group.banned.has(person)) checkOther(c, group, person)
    removeFromGroup(c.var.world, group, person)
    return c.json({})
  })
