import { randomUUID } from 'node:crypto'
import type { UserMediaRecord } from 'app/api/records/posts'
import { areApart } from './blocks'
import { communities, letsLook, permissionsIn } from './communities'
import { withoutMentions } from './find-mentions'
import { areFriends } from './friendships'
import { isOutside } from './groups'
import { addSeedPosts } from './post-seeds'
import { maySee } from './privacy'
import { deleteUpload } from './uploads'
import { onDeletion, part, type World } from './world'

/** As the app knows a post, but for what depends on who looks at it. */
export interface Post extends Omit<UserMediaRecord, 'poster' | 'engagementData'> {
  /** Who wrote it, also for a community. */
  user_id: string
  created_at: number
  /** The community itself is its author. */
  isByCommunity: boolean
  /** Made for a chat that something was shared into; in no feed. */
  isUnlisted?: boolean
}

export const posts = part(() => new Map<string, Post>(), addSeedPosts)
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

/** With its picture or video, whose address others may know. */
export function removePost(world: World, post: Post) {
  post.archived = 1
  for (const url of [post.media_url, post.thumbnail_img_url]) deleteUpload(world, url ?? '')
}

/** And on no other where the person may look: a community shows what tags it once it has approved the tag. */
const isOnOwnPage = (world: World, { community_id, group_id, isUnlisted, tags }: Post, person: string) =>
  !community_id &&
  !group_id &&
  !isUnlisted &&
  !tags?.communities?.some(({ id, approvalSate }) => approvalSate === 'approved' && letsLook(world, id, person))

/** Approved by its moderators, or posted there at once. */
export const isShownIn = ({ community_id, tags }: Post, community: string) =>
  community_id === community ||
  (tags?.communities?.some(({ id, approvalSate }) => id === community && approvalSate === 'approved') ?? false)

/** Who decides whether a tagged community shows the post must be able to read it. */
const isModerator = (world: World, { tags }: Post, person: string) =>
  tags?.communities?.some(({ id }) => {
    const club = communities(world).get(id)
    return club && permissionsIn(club, person).includes('mod_community')
  })

/**
 * Posts that aren't public are for friends, and so is the page of a private person. Those of a community are for
 * whom it lets look, those of a group for its members, and who has blocked the other sees none.
 */
export function canSee(world: World, post: Post, person: string) {
  if (isOutside(world, post.group_id, person)) return false
  if (post.user_id === person) return true
  if (!post.isByCommunity && areApart(world, post.user_id, person)) return false
  if (isModerator(world, post, person)) return true
  const community = communities(world).get(post.community_id ?? '')
  if (community && !permissionsIn(community, person).includes('view_community')) return false
  if (post.group_id) return true
  if (isOnOwnPage(world, post, person) && !maySee(world, person, post.user_id, 'profile')) return false
  return post.is_public === 1 || areFriends(world, post.user_id, person)
}

/** The posts that fit, the newest first. Groups show theirs on their own page only. */
export const postsFor = (world: World, person: string, fits: (post: Post) => boolean = ({ group_id }) => !group_id) =>
  [...posts(world).values()]
    .filter((post) => !post.archived && !post.isUnlisted && fits(post) && canSee(world, post, person))
    .sort((a, b) => b.created_at - a.created_at)
