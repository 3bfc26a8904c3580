import { type Community, communities } from '../../../world/communities'
import { communityInvites } from '../../../world/community-invites'
import { groupInvites } from '../../../world/group-invites'
import { groups, newGroup } from '../../../world/groups'
import { addReport } from '../../../world/reports'
import type { World } from '../../../world/world'

export function addClubs(world: World) {
  const club: Community = {
    id: 'club',
    name: 'Club',
    description: '',
    bio: '',
    games: [],
    live: ['owner'],
    specialEvent: 'event',
    rules: [{ id: 'draft', title: 'DRAFT', community_id: 'club', published: 0, order_index: 0 }],
    spotlight: { Founders: [['owner', 'SECRET']] },
    members: new Map([
      ['owner', 'owner'],
      ['friend', 'member'],
      ['moderator', 'moderator'],
      ['blocked', 'member'],
      ['hermit', 'member'],
    ]),
    banned: new Set(['banned']),
    timeouts: new Map(),
  }
  const entry = { type: 'code', code: 'ABCDEF', message: '' } as const
  communities(world).set('club', club)
  communities(world).set('closed-club', { ...club, id: 'closed-club', isPrivate: true, entry })
  communities(world).set('mail-club', {
    ...club,
    id: 'mail-club',
    isPrivate: true,
    entry: { type: 'email', domain: 'club.example', message: '' },
  })
  const invite = { id: 'invite', from: 'owner', to: 'stranger' }
  communityInvites(world).set('invite', { ...invite, community: 'closed-club' })
  const report = { reporter_user_id: 'stranger', community_id: 'club', category: 'spam' }
  addReport(world, { ...report, id: 'report', target: { type: 'user', id: 'friend' } })
  addReport(world, { ...report, id: 'report-on-moderator', target: { type: 'user', id: 'moderator' } })
  const group = { ...newGroup('Group', 'owner'), id: 'group' }
  group.members.set('friend', { role: 'member', by: 'owner' })
  group.banned.set('moderator', { role: 'banned', by: 'owner' })
  groups(world).set('group', group)
  groupInvites(world).set('invite', { ...invite, group: 'group' })
}
