import type { CommunityRecord } from 'app/api/records/communities'
import { bannerOf, type Community, emblemOf, permissionsIn } from '../world/communities'
import type { Person } from '../world/people'
import type { World } from '../world/world'

/** A community as one person sees it. */
export function communityRecord(world: World, community: Community, me: Person): CommunityRecord {
  const { id, name, description, bio, games, members, banned, isPrivate, entry, minimumAge, website, store } = community
  return {
    id,
    name,
    description,
    bio,
    games,
    img_url: emblemOf(world, community),
    banner_img_url: bannerOf(world, community),
    permissions: permissionsIn(community, me.id),
    userRole: banned.has(me.id) ? 'banned' : members.get(me.id),
    userCount: members.size,
    is_private: Number(isPrivate ?? false),
    is_deactivated: Number(community.isDeactivated ?? false),
    entry_type: entry?.type ?? null,
    private_message: entry?.message ?? null,
    min_age_requirement: minimumAge ?? null,
    website_url: website ?? null,
    store_url: store ?? null,
  }
}
