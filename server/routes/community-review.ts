import type { CommunityReportRecord, PenaltyType, ReviewCountsRecord } from 'app/api/records/community-settings'
import { moderation } from 'app/i18n/en/moderation'
import type { Context } from 'hono'
import { comments } from '../world/comments'
import type { Community } from '../world/communities'
import { logActivity } from '../world/community-log'
import { isOutside } from '../world/groups'
import { hasBeenIn, outranks, punish } from '../world/penalties'
import { people } from '../world/people'
import { settleTag } from '../world/post-tags'
import { type Post, posts } from '../world/posts'
import { isRemovable, openReports, type Report, reasonOf, reports, settleReportsOf, takeDown } from '../world/reports'
import { canSeeObject } from '../world/visible-objects'
import { commentRecord } from './comment-record'
import { communityFor } from './communities'
import { reportRecord } from './community-log-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { postRecord } from './post-record'
import { number, optional, readBody, readWhole, record, text } from './read-body'

type Asked = Context<AppEnv>

const penalties: PenaltyType[] = ['notify-user', 'timeout', 'kick', 'ban']

const tagOf = ({ tags }: Post, community: string) => tags?.communities?.find(({ id }) => id === community)

/** Moderators may read a post that tags their community even if its author has blocked them. */
const isForReview = ({ var: { world, me } }: Asked, post: Post, { id }: Community) =>
  !post.archived && Boolean(tagOf(post, id)) && !isOutside(world, post.group_id, me.id)

const waitingPosts = (c: Asked, community: Community) =>
  [...posts(c.var.world).values()]
    .filter((post) => tagOf(post, community.id)?.approvalSate === 'pending' && isForReview(c, post, community))
    .sort((one, other) => other.created_at - one.created_at)

/** A report with the reported content, if that is in the community or the moderator may see it anyway. */
function fullReport(c: Asked, report: Report, community: Community): CommunityReportRecord {
  const { world, me } = c.var
  const { type, id } = report.target
  const canRemove = isRemovable(world, report, community)
  const post = type === 'media' ? posts(world).get(id) : undefined
  const comment = type === 'comment' ? comments(world).get(id) : undefined
  const isPostShown =
    post && (canRemove || isForReview(c, post, community) || canSeeObject(world, 'user-media', id, me.id))
  const isCommentShown = comment && !comment.archived && (canRemove || canSeeObject(world, 'user-comment', id, me.id))
  return {
    ...reportRecord(world, report, community.id),
    media: isPostShown ? postRecord(world, post, me) : null,
    comment: isCommentShown ? commentRecord(world, comment, me) : null,
    canRemove,
  }
}

/** The open report in the path. Only the owner may settle reports about themselves, since nobody is above them. */
function reportInPath(c: Asked) {
  const community = communityFor(c, 'mod_community')
  const report = found(openReports(c.var.world, community).find(({ id }) => id === c.req.param('reportId')))
  const isOwn = report.reported_user_id === c.var.me.id
  if (isOwn && community.members.get(c.var.me.id) !== 'owner') throw refuse(403, 'OWN_REPORT')
  return { community, report }
}

/** Whether this moderator has already settled the report in the same way, e.g. on another device. */
function isSettledInPath(c: Asked, penalty?: string) {
  const settled = reports(c.var.world).get(c.req.param('reportId') ?? '')?.settled
  const mine = settled?.get(communityFor(c, 'mod_community').id)
  return mine?.by === c.var.me.id && mine.penalty === penalty
}

const isDeleted = ({ var: { world } }: Asked, person: string | null): person is null => !people(world).has(person ?? '')

const isPenalty = (type: unknown): type is PenaltyType => penalties.includes(type as PenaltyType)

/** Refuses a penalty that this moderator may not give, or that would have no effect. */
function checkPenalty(c: Asked, community: Community, type: unknown, person: string | null): PenaltyType {
  if (!isPenalty(type)) throw refuse(400, 'BadRequest')
  if (isDeleted(c, person)) throw refuse(409, 'USER_DELETED')
  if (!outranks(community, c.var.me.id, person)) throw refuse(403, 'RANK_TOO_HIGH')
  if (!hasBeenIn(c.var.world, community, person)) throw refuse(409, 'NEVER_THERE')
  if (type === 'kick' && !community.members.has(person)) throw refuse(409, 'NOT_A_MEMBER')
  return type
}

/** A post that tags the community in the path. */
function tagInPath(c: Asked) {
  const community = communityFor(c, 'mod_community')
  const post = found(posts(c.var.world).get(c.req.param('id') ?? ''))
  if (!isForReview(c, post, community)) throw refuse(404, 'NotFound')
  return { community, post, state: tagOf(post, community.id)?.approvalSate }
}

function settle({ var: { world, me } }: Asked, { id }: Community, post: Post, state: 'approved' | 'rejected') {
  if (tagOf(post, id)?.approvalSate === state) return
  settleTag(world, post, id, state, me.id)
  logActivity(world, {
    community_id: id,
    user_id: post.user_id,
    activity_type: `tag-${state}`,
    staff_user_id: me.id,
    media_id: post.id,
  })
}

export const communityReview = createRouter()
  .get('/communities/:id/review-actions', (c) => {
    const { world, me } = c.var
    const community = communityFor(c, 'mod_community')
    const waiting = waitingPosts(c, community).map((post) => postRecord(world, post, me))
    return c.json([...openReports(world, community).map((report) => fullReport(c, report, community)), ...waiting])
  })
  .get('/communities/:id/review-actions/counts', (c) => {
    const community = communityFor(c, 'mod_community')
    return c.json<ReviewCountsRecord>({
      communityUserReportCount: openReports(c.var.world, community).length,
      mediaCount: waitingPosts(c, community).length,
    })
  })

  .post('/communities/:id/user-reports/:reportId/dismiss', (c) => {
    if (isSettledInPath(c)) return c.json({})
    const { community, report } = reportInPath(c)
    report.settled.set(community.id, { by: c.var.me.id })
    return c.json({})
  })
  .post('/communities/:id/user-reports/:reportId/take-action', async (c) => {
    const { world, me } = c.var
    const { penalty_type } = await readBody(c, { penalty_type: text })
    if (isSettledInPath(c, penalty_type)) return c.json({})
    const { community, report } = reportInPath(c)
    const { reported_user_id: person, id, target } = report
    const canRemove = isRemovable(world, report, community)
    // The content of a deleted user can still be removed.
    const isOnlyRemoval = canRemove && isDeleted(c, person) && penalty_type === 'notify-user'
    const type = isOnlyRemoval ? penalty_type : checkPenalty(c, community, penalty_type, person)
    if (canRemove) takeDown(world, report, community, me.id)
    settleReportsOf(world, target.id, community, me.id)
    report.settled.set(community.id, { by: me.id, penalty: type })
    punish(world, community, {
      type,
      person: person ?? '',
      by: me.id,
      reason: reasonOf(report, community),
      report: id,
      post: target.type === 'media' ? target.id : undefined,
    })
    return c.json({})
  })

  /** The request names the version that was read; older apps omit it. */
  .post('/communities/:communityId/tagged-media/:id/approve', async (c) => {
    const read = await readWhole(c, optional(record({ updated_at: optional(number) })))
    const { community, post, state } = tagInPath(c)
    if (state === 'rejected') throw refuse(404, 'NotFound')
    if (state === 'pending' && read?.updated_at && read.updated_at !== post.updated_at)
      throw refuse(409, 'POST_CHANGED')
    settle(c, community, post, 'approved')
    return c.json({})
  })
  /** With a `penalty_type`, also punishes the post's author. */
  .post('/communities/:communityId/tagged-media/:id/reject', async (c) => {
    const { community, post, state } = tagInPath(c)
    const { penalty_type } = await readBody(c, { penalty_type: optional(text) })
    const person = post.user_id
    const type = penalty_type && checkPenalty(c, community, penalty_type, person)
    if (type && state === 'rejected') throw refuse(404, 'NotFound')
    settle(c, community, post, 'rejected')
    if (type) {
      settleReportsOf(c.var.world, post.id, community, c.var.me.id)
      const reason = moderation.penaltyInfo.yourContentRemoved
      punish(c.var.world, community, { type, person, by: c.var.me.id, reason, post: post.id })
    }
    return c.json({})
  })
