import { activities } from '../../../world/activities'
import { comments } from '../../../world/comments'
import { addPost, type Post } from '../../../world/posts'
import type { World } from '../../../world/world'

export function addWritings(world: World) {
  const post = { user_id: 'owner', text: 'SECRET' }
  addPost(world, { ...post, id: 'post', created_at: Date.now() + 60_000 }) // on top of each feed
  addPost(world, { ...post, id: 'post-for-friends', is_public: 0 })
  addPost(world, { ...post, id: 'hermits-post', user_id: 'hermit' })
  const tag = { id: 'club', name: 'Club', approvalSate: 'pending' }
  addPost(world, { ...post, id: 'tagged-post', tags: { communities: [tag] } as Post['tags'] })
  const approved = { communities: [{ ...tag, approvalSate: 'approved' }] } as Post['tags']
  addPost(world, { ...post, id: 'approved-post', user_id: 'banned', tags: approved })
  addPost(world, { ...post, id: 'club-post', community_id: 'club', isByCommunity: true })
  const byFormerStaff = { user_id: 'banned', community_id: 'club' }
  addPost(world, { ...post, ...byFormerStaff, id: 'older-club-post', isByCommunity: true })
  addPost(world, { ...post, id: 'closed-club-post', community_id: 'closed-club', isByCommunity: true })
  addPost(world, { ...post, id: 'group-post', user_id: 'friend', group_id: 'group' })
  const comment = { object_type: 'user-media', object_id: 'post', user_id: 'owner', comment: 'SECRET' } as const
  const known = { community_id: null, parent_comment_id: null, text_entities: [], archived: 0, created_at: Date.now() }
  comments(world).set('comment', { ...comment, ...known, id: 'comment' })
  comments(world).set('older-club-comment', { ...comment, ...known, ...byFormerStaff, id: 'older-club-comment' })
  activities(world).set('activity', {
    id: 'activity',
    user_id: 'owner',
    type: 'badge_earned',
    json: { activityText: 'SECRET' },
    created_at: Date.now(),
    commenting_disabled: 0,
    is_public: 1,
  })
}
