import type { GroupInvitedMemberRecord, GroupRecord } from 'app/api/records/groups'
import { groupInvites, inviteToGroup, settleGroupInvite } from '../world/group-invites'
import { groups as allGroups, groupsOf } from '../world/groups'
import { people } from '../world/people'
import { createRouter, found, refuse } from './create-router'

export const groups = createRouter()
  .get('/groups', (c) =>
    c.json(
      groupsOf(c.var.world, c.var.me.id).map(
        ({ id, name, img_url, isPublic }): GroupRecord => ({ id, name, img_url, public: isPublic }),
      ),
    ),
  )

  .post('/group-invites/:id', async (c) => {
    const { world, me } = c.var
    const group = found(allGroups(world).get(c.req.param('id')))
    if (!group.members.has(me.id)) throw refuse(403, 'NotAuthorized')
    const { userIds } = await c.req.json()
    for (const id of userIds) inviteToGroup(world, group, me.id, id)
    return c.json(
      [...groupInvites(world).values()].flatMap((invite): GroupInvitedMemberRecord[] => {
        const person = people(world).get(invite.to)
        if (invite.group !== group.id || !person) return []
        const { id: user_id, username, profilePicUrl } = person
        return [
          { group_invite_id: invite.id, group_id: group.id, user_id, username, profilePicUrl: profilePicUrl ?? '' },
        ]
      }),
    )
  })

  .post('/group-invites/:id/:answer{accept|decline}', (c) => {
    const { world, me } = c.var
    const invite = found(groupInvites(world).get(c.req.param('id')))
    if (invite.to !== me.id) throw refuse(404, 'NotFound')
    settleGroupInvite(world, found(allGroups(world).get(invite.group)), invite, c.req.param('answer') === 'accept')
    return c.json({})
  })
