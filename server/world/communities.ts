import type { CommunityRuleRecord } from 'app/api/records/communities'
import type { ActionButtonSettings } from 'app/api/records/community-settings'
import { pictureUrl } from '../pictures/picture-url'
import { ageStatus } from './age-checks'
import { logActivity } from './community-log'
import { type CommunityRole, type CommunitySeed, communitySeeds } from './community-seeds'
import { DAY } from './rate-limits'
import { onDeletion, stateSlice, type World } from './world'

export interface Community extends Omit<CommunitySeed, 'members' | 'banned' | 'rules'> {
  /** Each member's role by user id, in joining order. */
  members: Map<string, CommunityRole>
  banned: Set<string>
  /** When each time-out ends, by the person's id. */
  timeouts: Map<string, number>
  rules: CommunityRuleRecord[]
  isDeactivated?: boolean
  /** Uploaded ones; see `emblemOf` and `bannerOf`. */
  emblem?: string
  banner?: string
}

export const emblemOf = (world: World, { id, emblem }: Pick<Community, 'id' | 'emblem'>) =>
  emblem ?? pictureUrl(world, 'emblems', id)
export const bannerOf = (world: World, { id, banner }: Pick<Community, 'id' | 'banner'>) =>
  banner ?? pictureUrl(world, 'banners', id)

export const communities = stateSlice(
  () => new Map<string, Community>(),
  (all, world) => {
    for (const club of communitySeeds) {
      const { id, members, banned, timedOut = [] } = club
      all.set(id, {
        ...club,
        members: new Map(members),
        banned: new Set(banned),
        timeouts: new Map(timedOut.map((person) => [person, Date.now() + 2 * DAY])),
        rules: rulesOf(world, club),
      })
    }
  },
)

/** Whether a user may join, directly or by connecting a game. Staff can add friends of any age. */
export const mayBeMember = (world: World, { banned, isDeactivated, minimumAge }: Community, person: string) =>
  !banned.has(person) && !isDeactivated && (!minimumAge || ageStatus(world, person, minimumAge) === 'verified')

export function beginMembership(world: World, { id, members }: Community, person: string) {
  if (members.has(person)) return
  members.set(person, 'member')
  logActivity(world, { community_id: id, user_id: person, activity_type: 'join-community' })
}

/** Also removes the person from the featured members. Returns whether they were a member. */
export function endMembership(community: Community, person: string) {
  const { members, spotlight = {} } = community
  community.spotlight = Object.fromEntries(
    Object.entries(spotlight).map(([name, people]) => [name, people.filter(([one]) => one !== person)]),
  )
  return members.delete(person)
}

/** The highest-ranking member replaces a deleted owner. Without members, the community is deleted. */
onDeletion(communities, (all, person) => {
  for (const [id, club] of all) {
    const { members, banned, timeouts, live } = club
    const role = members.get(person)
    endMembership(club, person)
    banned.delete(person)
    timeouts.delete(person)
    const [heir] = ranks.flatMap((rank) => [...members.keys()].filter((one) => members.get(one) === rank))
    if (!heir) all.delete(id)
    else if (role === 'owner') members.set(heir, 'owner')
    club.live = live?.filter((one) => one !== person)
  }
})

const rulesOf = (world: World, { id: community_id, rules, draftRules = [] }: CommunitySeed) =>
  [...rules, ...draftRules].map(([title, description], order_index): CommunityRuleRecord => {
    const id = `${community_id}-rule-${order_index + 1}`
    const img_url = pictureUrl(world, 'badges', id)
    return { id, community_id, title, description, img_url, published: Number(order_index < rules.length), order_index }
  })

const ranks: CommunityRole[] = ['owner', 'admin', 'moderator', 'content-poster', 'tagger', 'member']

const visitor = ['view_community', 'comment_community', 'applause_community']
const member = [...visitor, 'post_to_community', 'send_community_invite']
const admin = [...member, 'post_for_community', 'mod_community', 'manage_community']

const permissions: Record<CommunityRole, string[]> = {
  owner: [...admin, 'deactivate_community', 'transfer_ownership'],
  admin,
  moderator: [...member, 'mod_community'],
  'content-poster': [...member, 'post_for_community'],
  tagger: member,
  member,
}

/** Suspended during a time-out. Reading and applauding stay possible. */
const writing = ['comment_community', 'post_to_community', 'post_for_community']

export const buttonsOf = ({ buttons }: Community): ActionButtonSettings => ({
  store: true,
  website: true,
  twitch: true,
  event: true,
  ...buttons,
})

export const timeoutOf = ({ timeouts }: Community, person: string) => {
  const until = timeouts.get(person) ?? 0
  return until > Date.now() ? until : undefined
}

export function permissionsIn(community: Community, person: string) {
  const { members, banned, isPrivate, isDeactivated } = community
  const role = members.get(person)
  if (banned.has(person)) return []
  if (isDeactivated) return role === 'owner' ? ['view_community', 'deactivate_community'] : []
  const all = role ? permissions[role] : isPrivate ? [] : visitor
  return timeoutOf(community, person) ? all.filter((one) => !writing.includes(one)) : all
}

/** Whether the person may view the community's content. */
export function letsLook(world: World, id: string, person: string) {
  const community = communities(world).get(id)
  return community !== undefined && permissionsIn(community, person).includes('view_community')
}

export const communitiesOf = (world: World, person: string) =>
  [...communities(world).values()].filter(({ members }) => members.has(person))

export const isCommunityMember = (world: World, community: string | null | undefined, person: string) =>
  communities(world)
    .get(community ?? '')
    ?.members.has(person) ?? false
