import type { CommunityMemberRoleRecord, RoleAssignment } from 'app/api/records/community-settings'
import type { Community } from '../world/communities'
import { logActivity } from '../world/community-log'
import { areFriends } from '../world/friendships'
import { outranks, punish } from '../world/penalties'
import { people } from '../world/people'
import { communityFor } from './communities'
import { createRouter, refuse } from './create-router'
import { listOf, readBody, record, text } from './read-body'

/** Roles that can be assigned. The owner's is transferred instead. */
const given = ['admin', 'moderator', 'content-poster', 'tagger', 'member'] as const
type GivenRole = (typeof given)[number]

/** Includes banned users, who are no longer members. */
const everybodyIn = ({ members, banned }: Community): [id: string, role: string][] => [
  ...members,
  ...[...banned].map((id): [string, string] => [id, 'banned']),
]

export const communityRoles = createRouter()
  .get('/roles/communities', (c) => c.json([...given, 'banned']))

  .get('/communities/:id/roles', (c) =>
    c.json(
      everybodyIn(communityFor(c, 'mod_community')).flatMap(([user_id, role]): CommunityMemberRoleRecord[] => {
        const person = people(c.var.world).get(user_id)
        return person ? [{ user_id, role, username: person.username, profilePicUrl: person.profilePicUrl ?? '' }] : []
      }),
    ),
  )

  .post('/communities/:id/roles', async (c) => {
    const community = communityFor(c, 'manage_community')
    const { world, me } = c.var
    const { members, banned } = community
    const { roles } = await readBody(c, { roles: listOf(record({ user_id: text, role: text })) })
    /** Of those who haven't joined, only friends can be added, as plain members. */
    const isNewFriend = ({ user_id, role }: RoleAssignment) =>
      role === 'member' && areFriends(world, me.id, user_id) && !banned.has(user_id)
    const isAllowed = (one: RoleAssignment) =>
      given.includes(one.role as GivenRole) &&
      (members.has(one.user_id) ? outranks(community, me.id, one.user_id) : isNewFriend(one))
    if (!roles.every(isAllowed)) throw refuse(403, 'NotAuthorized')
    for (const { user_id, role } of roles) {
      const from_role = members.get(user_id)
      if (from_role === role) continue
      members.set(user_id, role as GivenRole)
      const activity_type = from_role ? 'role-change' : 'join-community'
      logActivity(world, {
        community_id: community.id,
        user_id,
        activity_type,
        staff_user_id: me.id,
        ...(from_role && { from_role, to_role: role }),
      })
    }
    return c.json({})
  })

  /** A kick. */
  .delete('/communities/:id/roles/:userId', (c) => {
    const community = communityFor(c, 'mod_community')
    const { world, me } = c.var
    const person = c.req.param('userId')
    if (!community.members.has(person)) throw refuse(404, 'NotFound')
    if (!outranks(community, me.id, person)) throw refuse(403, 'RANK_TOO_HIGH')
    punish(world, community, { type: 'kick', person, by: me.id })
    return c.json({})
  })
