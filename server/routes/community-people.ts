import type { MemberOverviewRecord } from 'app/api/records/community-settings'
import type { Context } from 'hono'
import { timeoutOf } from '../world/communities'
import { logActivity, logOf, violationsOf } from '../world/community-log'
import { friendsOf } from '../world/friendships'
import { hasBeenIn, outranks, punish } from '../world/penalties'
import { people } from '../world/people'
import { isShownIn, posts } from '../world/posts'
import { DAY } from '../world/rate-limits'
import { communityFor } from './communities'
import { logRecord } from './community-log-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'

const ranges = [0, 10, 50, 100, 500]

/** Moderators see a range instead of the exact number of friends. */
function rangeOf(count: number) {
  const at = ranges.findIndex((most) => count <= most)
  if (at === 0) return '0'
  return at < 0 ? '500+' : `${(ranges[at - 1] ?? 0) + 1}–${ranges[at]}`
}

/** Community and person in the path, for staff who may act against that person. */
function caseInPath(c: Context<AppEnv>) {
  const community = communityFor(c, 'mod_community')
  const { id } = found(people(c.var.world).get(c.req.param('userId') ?? ''))
  if (!outranks(community, c.var.me.id, id)) throw refuse(403, 'RANK_TOO_HIGH')
  return { community, person: id, by: c.var.me.id }
}

/** Community and person in the path, for a penalty: that requires that the person has been in the community. */
function penaltyInPath(c: Context<AppEnv>) {
  const found = caseInPath(c)
  if (!hasBeenIn(c.var.world, found.community, found.person)) throw refuse(409, 'NEVER_THERE')
  return found
}

const isoDate = (time: number | undefined) => (time ? new Date(time).toISOString() : null)

/** What staff know of the people in their community, and do about them. A penalty given twice counts once. */
export const communityPeople = createRouter()
  .get('/communities/:id/users/:userId/overview', (c) => {
    const { world } = c.var
    const community = communityFor(c, 'mod_community')
    const { id, username, profilePicUrl, created_at } = found(people(world).get(c.req.param('userId')))
    const joined = logOf(world, community.id).find(
      ({ user_id, activity_type }) => user_id === id && activity_type === 'join-community',
    )
    const joinedAt = joined?.created_at ?? created_at + DAY // the log began after the first members had come
    return c.json<MemberOverviewRecord>({
      user_id: id,
      username,
      profilePicUrl: profilePicUrl ?? '',
      accountCreatedAt: new Date(created_at).toISOString(),
      friendsCountRange: rangeOf(friendsOf(world, id).length),
      communityPostCount: [...posts(world).values()].filter(
        (post) => post.user_id === id && !post.archived && isShownIn(post, community.id),
      ).length,
      violationsCount: violationsOf(world, community.id, id).length,
      joinedCommunityAt: community.members.has(id) ? isoDate(joinedAt) : null,
      communityRole: community.banned.has(id) ? 'banned' : (community.members.get(id) ?? null),
      timeoutUntil: isoDate(timeoutOf(community, id)),
    })
  })

  .post('/communities/:id/users/:userId/timeouts', (c) => {
    const { community, person, by } = penaltyInPath(c)
    if (community.banned.has(person)) throw refuse(400, 'BadRequest')
    if (!timeoutOf(community, person)) punish(c.var.world, community, { type: 'timeout', person, by })
    return c.json({ timeoutUntil: isoDate(timeoutOf(community, person)) })
  })
  .delete('/communities/:id/users/:userId/timeouts', (c) => {
    const { community, person } = caseInPath(c)
    community.timeouts.delete(person)
    return c.json({})
  })

  .post('/communities/:id/users/:userId/ban', (c) => {
    const { community, person, by } = penaltyInPath(c)
    if (!community.banned.has(person)) punish(c.var.world, community, { type: 'ban', person, by })
    return c.json({})
  })
  .post('/communities/:id/users/:userId/unban', (c) => {
    const { community, person, by } = caseInPath(c)
    if (community.banned.delete(person))
      logActivity(c.var.world, {
        community_id: community.id,
        user_id: person,
        activity_type: 'unbanned',
        staff_user_id: by,
      })
    return c.json({})
  })

  .get('/communities/:id/activity-logs', (c) => {
    const { id } = communityFor(c, 'mod_community')
    return c.json(logOf(c.var.world, id).map((entry) => logRecord(c.var.world, entry)))
  })
  .get('/communities/:id/activity-logs/:userId/violations', (c) => {
    const { id } = communityFor(c, 'mod_community')
    return c.json(violationsOf(c.var.world, id, c.req.param('userId')).map((entry) => logRecord(c.var.world, entry)))
  })
