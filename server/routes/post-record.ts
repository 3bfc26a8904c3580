import type { PosterRecord, UserMediaRecord } from 'app/api/records/posts'
import { communities, emblemOf } from '../world/communities'
import { engagementOf } from '../world/engagement'
import { events, maySee } from '../world/events'
import { type Person, people } from '../world/people'
import type { Post } from '../world/posts'
import type { World } from '../world/world'

/** A post as one person sees it, without events that they may not see, such as drafts. */
export function postRecord(world: World, { isByCommunity, isUnlisted: _, ...post }: Post, me: Person): UserMediaRecord {
  const { eventShare, tags } = post
  const isSeen = ({ id }: { id: string }) => {
    const event = events(world).get(id)
    return event !== undefined && maySee(world, event, me.id)
  }
  return {
    ...post,
    eventShare: eventShare && isSeen(eventShare) ? eventShare : null,
    tags: tags && { ...tags, events: tags.events?.filter(isSeen) },
    poster: posterOf(world, post, isByCommunity),
    engagementData: engagementOf(world, 'user-media', post.id, me),
  }
}

/** The name and picture shown as the author of a post or comment. */
export function posterOf(
  world: World,
  { user_id, community_id }: Pick<Post, 'user_id' | 'community_id'>,
  isByCommunity: boolean,
): PosterRecord {
  const community = isByCommunity && communities(world).get(community_id ?? '')
  if (community) return { community_id: community.id, name: community.name, imgUrl: emblemOf(world, community) }
  const person = people(world).get(user_id)
  return {
    user_id,
    name: person?.username ?? '',
    imgUrl: person?.profilePicUrl ?? '',
    verified: person?.verified ?? false,
  }
}
