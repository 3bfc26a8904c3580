import { type Community, communities } from '../../../world/communities'
import { communityInvites } from '../../../world/community-invites'
import { groupInvites } from '../../../world/group-invites'
import { groups } from '../../../world/groups'
import type { World } from '../../../world/world'

export function addClubs(world: World) {
  const club: Community = {
    id: 'club',
    name: 'Club',
    description: '',
    bio: '',
    games: [],
    live: ['owner'],
    rules: [],
    spotlight: { Founders: [['owner', 'SECRET']] },
    members: new Map([
      ['owner', 'owner'],
      ['friend', 'member'],
      ['moderator', 'moderator'],
      ['blocked', 'member'],
      ['hermit', 'member'],
    ]),
    banned: new Set(['banned']),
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
  const group = { id: 'group', name: 'Group', img_url: null, isPublic: false }
  groups(world).set('group', { ...group, members: new Set(['owner', 'friend']) })
  groupInvites(world).set('invite', { ...invite, group: 'group' })
}
