import type { MediaTagKind, MediaTagRecord } from 'app/api/records/posts'
import { isBlockedBetween } from './blocks'
import { type Community, communities, emblemOf, permissionsIn } from './communities'
import { events, maySee } from './events'
import { games } from './games'
import { isOutside } from './groups'
import { notify } from './notifications'
import { people } from './people'
import { type Post, posts } from './posts'
import type { World } from './world'

type Tags = Record<MediaTagKind, MediaTagRecord[]>

/** Members with a special role can tag the community without a moderator's approval. */
const isTrusted = ({ members }: Community, person: string) => (members.get(person) ?? 'member') !== 'member'

/** Replaces a post's tags. Existing tags cause no new notification, and keep the community's decision. */
export function setTags(world: World, post: Post, ids: Partial<Record<MediaTagKind, unknown>>) {
  const before = post.tags ?? {}
  const read = (kind: MediaTagKind, toTag: (id: string) => MediaTagRecord | undefined) => {
    const chosen = ids[kind]
    const known = before[kind] ?? []
    return [...new Set(Array.isArray(chosen) ? chosen.map(String) : [])].flatMap(
      (id) => known.find((tag) => tag.id === id) ?? toTag(id) ?? [],
    )
  }
  const tags: Tags = {
    users: read('users', (id) => {
      const person = people(world).get(id)
      if (!person || isBlockedBetween(world, id, post.user_id) || isOutside(world, post.group_id, id)) return
      return { id, name: person.username, img_url: person.profilePicUrl ?? '', approvalSate: 'approved' }
    }),
    games: read('games', (id) => {
      const game = games(world).find((one) => one.id === id)
      return game && { id, name: game.name, img_url: game.img_src ?? '' }
    }),
    communities: read('communities', (id) => {
      const club = communities(world).get(id)
      if (!club?.members.has(post.user_id) || !permissionsIn(club, post.user_id).includes('post_to_community')) return
      const approvalSate = isTrusted(club, post.user_id) ? 'approved' : 'pending'
      return { id, name: club.name, img_url: emblemOf(world, club), approvalSate }
    }),
    events: read('events', (id) => {
      const event = events(world).get(id)
      if (!event || !maySee(world, event, post.user_id)) return
      return { id, name: event.name, img_url: event.img_url }
    }),
  }
  // Keeps rejected tags, which the app doesn't send back: otherwise the community would be asked again.
  const rejected = (before.communities ?? []).filter(({ approvalSate }) => approvalSate === 'rejected')
  tags.communities.push(...rejected.filter((tag) => !tags.communities.includes(tag)))
  post.tags = tags

  const isNew = (kind: MediaTagKind) => (tag: MediaTagRecord) => !before[kind]?.some(({ id }) => id === tag.id)
  for (const { id } of tags.users.filter(isNew('users'))) tellTagged(world, post, id)
  for (const tag of tags.communities.filter(isNew('communities')))
    if (tag.approvalSate === 'pending') askModerators(world, post, tag)
}

const about = ({ id }: Post) => ({ object_type: 'user-media', object_id: id, media_id: id })

function tellTagged(world: World, post: Post, to: string) {
  if (to === post.user_id) return
  const by = people(world).get(post.user_id)?.username
  notify(world, to, post.user_id, {
    notification_type: 'user_featured_on_media',
    title: `<b>${by}</b> tagged you in a post`,
    data: { ...about(post), from_user_id: post.user_id },
  })
}

function askModerators(world: World, post: Post, { id, name }: MediaTagRecord) {
  const club = communities(world).get(id)
  for (const member of club?.members.keys() ?? [])
    if (club && permissionsIn(club, member).includes('mod_community'))
      notify(world, member, post.user_id, {
        notification_type: 'community_media_tag_pending',
        title: `A post waits for approval in <b>${name}</b>`,
        category: 'Community',
        data: { ...about(post), community_id: id },
      })
}

/** After a change of the text, communities must approve the post again. */
export function askAgain(world: World, post: Post) {
  for (const tag of post.tags?.communities ?? []) {
    const club = communities(world).get(tag.id)
    if (tag.approvalSate !== 'approved' || !club || isTrusted(club, post.user_id)) continue
    tag.approvalSate = 'pending'
    askModerators(world, post, tag)
  }
}

/** Applies a moderator's decision about a post that tags the community. */
export function settleTag(
  world: World,
  post: Post,
  communityId: string,
  approvalSate: 'approved' | 'rejected',
  by: string,
) {
  const tag = post.tags?.communities?.find(({ id }) => id === communityId)
  if (!tag) return false
  if (tag.approvalSate !== approvalSate)
    notify(world, post.user_id, by, {
      notification_type: `community_media_tag_${approvalSate}`,
      title: `<b>${tag.name}</b> ${approvalSate} your post`,
      category: 'Community',
      data: { ...about(post), object_type: 'community', object_id: communityId },
    })
  tag.approvalSate = approvalSate
  return true
}

/** Withdraws a banned user's pending tags. */
export function withdrawTags(world: World, community: string, person: string) {
  const isWaiting = ({ id, approvalSate }: MediaTagRecord) => id === community && approvalSate === 'pending'
  for (const { user_id, tags } of posts(world).values())
    if (user_id === person && tags) tags.communities = tags.communities?.filter((tag) => !isWaiting(tag))
}

export function removeUserTag(post: Post, person: string) {
  if (post.tags) post.tags.users = post.tags.users?.filter(({ id }) => id !== person)
}
