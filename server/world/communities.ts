import { type ClubSeed, type CommunityRole, clubs } from './clubs'
import { part, type World } from './world'

export interface Community extends Omit<ClubSeed, 'members'> {
  /** What each member may do here, by the person's id. In the order in which they came. */
  members: Map<string, CommunityRole>
}

export const communities = part(
  () => new Map<string, Community>(),
  (all) => {
    for (const club of clubs) all.set(club.id, { ...club, members: new Map(club.members) })
  },
)

const visitor = ['view_community']
const member = [...visitor, 'post_to_community', 'comment_community', 'applause_community', 'send_community_invite']
const admin = [...member, 'post_for_community', 'mod_community', 'manage_community']

const permissions: Record<CommunityRole, string[]> = {
  owner: [...admin, 'deactivate_community', 'transfer_ownership'],
  admin,
  moderator: [...member, 'mod_community'],
  'content-poster': [...member, 'post_for_community'],
  tagger: member,
  member,
}

export function permissionsIn({ members, isPrivate }: Community, person: string) {
  const role = members.get(person)
  if (role) return permissions[role]
  return isPrivate ? [] : visitor
}

export const communitiesOf = (world: World, person: string) =>
  [...communities(world).values()].filter(({ members }) => members.has(person))

export const isCommunityMember = (world: World, community: string | null | undefined, person: string) =>
  communities(world)
    .get(community ?? '')
    ?.members.has(person) ?? false
