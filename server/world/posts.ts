import { randomUUID } from 'node:crypto'
import type { UserMediaRecord } from 'app/api/records/posts'
import { isBlockedBetween } from './blocks'
import { communities, letsLook, permissionsIn } from './communities'
import { withoutMentions } from './find-mentions'
import { areFriends } from './friendships'
import { isOutside } from './groups'
import { addSeedPosts } from './post-seeds'
import { maySee } from './privacy'
import { deleteUpload } from './uploads'
import { onDeletion, stateSlice, type World } from './world'

/** A post without the fields that depend on the viewer. */
export interface Post extends Omit<UserMediaRecord, 'poster' | 'engagementData'> {
  /** Who wrote it, also for a community. */
  user_id: string
  created_at: number
  /** The community itself is its author. */
  isByCommunity: boolean
  /** Created to share something in a chat; appears in no feed. */
  isUnlisted?: boolean
}

export const posts = stateSlice(() => new Map<string, Post>(), addSeedPosts)
/** What somebody wrote in the name of a community stays there. */
onDeletion(posts, (all, person, world) => {
  for (const [id, post] of all) {
    if (post.user_id === person && !post.isByCommunity) {
      removePost(world, post)
      all.delete(id)
    }
    if (post.user_id === person) post.user_id = ''
    if (post.tags) post.tags.users = post.tags.users?.filter((tag) => tag.id !== person)
    post.text_entities = withoutMentions(post.text_entities, person)
  }
})

export function addPost(world: World, given: Pick<Post, 'user_id'> & Partial<Post>): Post {
  const post: Post = {
    id: randomUUID(),
    type: 'text',
    text: null,
    text_entities: null,
    commenting_disabled: 0,
    is_public: 1,
    archived: 0,
    created_at: Date.now(),
    updated_at: Date.now(),
    isByCommunity: false,
    ...given,
  }
  posts(world).set(post.id, post)
  return post
}

/** Also deletes the picture or video, whose URL others may know. */
export function removePost(world: World, post: Post) {
  post.archived = 1
  for (const url of [post.media_url, post.thumbnail_img_url]) deleteUpload(world, url ?? '')
}

/** Whether the post is only on its author's page for this person: no community that they may view shows it. */
const isOnOwnPage = (world: World, { community_id, group_id, isUnlisted, tags }: Post, person: string) =>
  !community_id &&
  !group_id &&
  !isUnlisted &&
  !tags?.communities?.some(({ id, approvalSate }) => approvalSate === 'approved' && letsLook(world, id, person))

/** Posted in the community, or tagged with its approval. */
export const isShownIn = ({ community_id, tags }: Post, community: string) =>
  community_id === community ||
  (tags?.communities?.some(({ id, approvalSate }) => id === community && approvalSate === 'approved') ?? false)

/** Moderators must be able to read posts that tag their community. */
const isModerator = (world: World, { tags }: Post, person: string) =>
  tags?.communities?.some(({ id }) => {
    const club = communities(world).get(id)
    return club && permissionsIn(club, person).includes('mod_community')
  })

/**
 * Non-public posts are visible to friends, as are those on a private person's page. Posts of a community are visible to
 * those who may view it, those of a group to its members. A block hides posts both ways, except those by a community.
 */
export function canSee(world: World, post: Post, person: string) {
  if (isOutside(world, post.group_id, person)) return false
  if (post.user_id === person) return true
  if (!post.isByCommunity && isBlockedBetween(world, post.user_id, person)) return false
  if (isModerator(world, post, person)) return true
  const community = communities(world).get(post.community_id ?? '')
  if (community && !permissionsIn(community, person).includes('view_community')) return false
  if (post.group_id) return true
  if (isOnOwnPage(world, post, person) && !maySee(world, person, post.user_id, 'profile')) return false
  return post.is_public === 1 || areFriends(world, post.user_id, person)
}

/** Matching posts, newest first. By default without those of groups, which appear only on the group's page. */
export const postsFor = (world: World, person: string, fits: (post: Post) => boolean = ({ group_id }) => !group_id) =>
  [...posts(world).values()]
    .filter((post) => !post.archived && !post.isUnlisted && fits(post) && canSee(world, post, person))
    .sort((a, b) => b.created_at - a.created_at)
