import { randomUUID } from 'node:crypto'
import { isBlockedBetween } from './blocks'
import type { Community } from './communities'
import { forgetRecords } from './forget'
import { notify, withdrawRequest } from './notifications'
import { people } from './people'
import { onDeletion, stateSlice, type World } from './world'

interface CommunityInvite {
  id: string
  community: string
  from: string
  to: string
}

export const communityInvites = stateSlice(() => new Map<string, CommunityInvite>())
onDeletion(communityInvites, forgetRecords('from', 'to'))

/** A person has at most one invitation to a community. A new sender replaces the previous one. */
export function inviteToCommunity(
  world: World,
  { id: community, name, members, banned }: Community,
  from: string,
  to: string,
) {
  if (!people(world).has(to) || members.has(to) || banned.has(to) || isBlockedBetween(world, from, to)) return
  const known = [...communityInvites(world).values()].find((one) => one.community === community && one.to === to)
  if (known?.from === from) return
  const id = known?.id ?? randomUUID()
  communityInvites(world).set(id, { id, community, from, to })
  notify(world, to, from, {
    notification_type: 'community_invite',
    title: `<b>${people(world).get(from)?.username}</b> invited you to <b>${name}</b>`,
    category: 'Request',
    data: {
      object_type: 'community-invite',
      object_id: id,
      community_invite_id: id,
      community_id: community,
      from_user_id: from,
    },
  })
}

/** Removes an invitation that was answered, or is needless since the person has joined in another way. */
export function settleInvites(world: World, { id: community, name }: Community, to: string, isAccepted: boolean) {
  for (const invite of communityInvites(world).values()) {
    if (invite.community !== community || invite.to !== to) continue
    communityInvites(world).delete(invite.id)
    withdrawRequest(world, to, invite.id)
    if (isAccepted)
      notify(world, invite.from, to, {
        notification_type: 'community_invite_accept',
        title: `<b>${people(world).get(to)?.username}</b> joined <b>${name}</b>`,
        category: 'Community',
        data: { object_type: 'community', object_id: community, community_id: community, from_user_id: to },
      })
  }
}
