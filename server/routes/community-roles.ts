import type { CommunityMemberRoleRecord, RoleAssignment } from 'app/api/records/community-settings'
import { type Community, permissionsIn } from '../world/communities'
import { areFriends } from '../world/friendships'
import { people } from '../world/people'
import { communityInPath } from './communities'
import { createRouter, refuse } from './create-router'

/** The owner's role changes hands only by a transfer. */
const given = ['admin', 'moderator', 'content-poster', 'tagger', 'member'] as const
type GivenRole = (typeof given)[number]

const mayManage = (community: Community, person: string) =>
  permissionsIn(community, person).includes('manage_community')

export const communityRoles = createRouter()
  .get('/communities/:id/roles', (c) => {
    const community = communityInPath(c)
    if (!mayManage(community, c.var.me.id)) throw refuse(403, 'NotAuthorized')
    return c.json(
      [...community.members].flatMap(([user_id, role]): CommunityMemberRoleRecord[] => {
        const person = people(c.var.world).get(user_id)
        return person ? [{ user_id, role, username: person.username, profilePicUrl: person.profilePicUrl ?? '' }] : []
      }),
    )
  })

  .post('/communities/:id/roles', async (c) => {
    const community = communityInPath(c)
    if (!mayManage(community, c.var.me.id)) throw refuse(403, 'NotAuthorized')
    const { roles }: { roles: RoleAssignment[] } = await c.req.json()
    /** Staff make their friends members, and nobody else who hasn't joined. */
    const isNewFriend = ({ user_id, role }: RoleAssignment) =>
      role === 'member' && areFriends(c.var.world, c.var.me.id, user_id) && !community.banned.has(user_id)
    const isAllowed = (one: RoleAssignment) =>
      given.includes(one.role as GivenRole) &&
      (community.members.has(one.user_id) ? community.members.get(one.user_id) !== 'owner' : isNewFriend(one))
    if (!roles.every(isAllowed)) throw refuse(400, 'BadRequest')
    for (const { user_id, role } of roles) community.members.set(user_id, role as GivenRole)
    return c.json({})
  })
