import type { PenaltyType } from 'app/api/records/community-settings'
import { comments } from './comments'
import { type Community, emblemOf, endMembership } from './communities'
import { logActivity, logOf } from './community-log'
import type { CommunityRole } from './community-seeds'
import { participants } from './event-entries'
import { leaveEvent, settleInvite } from './event-team-changes'
import { openInvites } from './event-team-invites'
import { refreshEvent } from './event-team-news'
import { teamOf } from './event-teams'
import { events, hasEnded } from './events'
import { deliver } from './notifications'
import { withdrawTags } from './post-tags'
import { DAY } from './rate-limits'
import { reports } from './reports'
import { standsIn } from './rights'
import type { World } from './world'

const TIMEOUT = 3 * DAY

const ranks: Partial<Record<CommunityRole, number>> = { owner: 3, admin: 2, moderator: 1 }

export const rankOf = ({ members }: Community, person: string) => ranks[members.get(person) ?? 'member'] ?? 0

/** Nobody acts against themselves, or against somebody of their own rank or above. */
export const outranks = (community: Community, by: string, person: string) =>
  rankOf(community, by) > rankOf(community, person)

/**
 * Whether the person is or was a member, takes part in the community's events, or has written there, including reported
 * content that is gone. Nobody else can be punished, since a penalty sends a notification.
 */
export const hasBeenIn = (world: World, { id, members, banned }: Community, person: string) =>
  members.has(person) ||
  banned.has(person) ||
  [...events(world).values()].some((one) => one.community_id === id && participants.has(world, one.id, person)) ||
  logOf(world, id).some(({ user_id }) => user_id === person) ||
  [...reports(world).values()].some((one) => one.reported_user_id === person && one.shownIn.has(id)) ||
  [...comments(world).values()].some((one) => one.user_id === person && standsIn(world, id, 'user-comment', one.id))

/** Penalties as named in the notification. */
const penaltyTexts = { 'notify-user': 'warned', timeout: 'timed out', kick: 'kicked', ban: 'banned' }

/** Also removes the person from their teams, and withdraws team invitations. Ended events stay unchanged. */
function takeOutOfEvents(world: World, { id }: Community, person: string) {
  for (const event of events(world).values()) {
    const isIn = participants.has(world, event.id, person) || teamOf(world, event.id, person)
    if (event.community_id !== id || hasEnded(event) || !isIn) continue
    leaveEvent(world, event, person)
    refreshEvent(world, event, person)
  }
  for (const invite of openInvites(world, ({ team, to }) => to === person && team.event.community_id === id))
    settleInvite(world, invite, 'withdrawn')
}

interface Penalty {
  type: PenaltyType
  person: string
  /** The moderator, whom the notice doesn't name. */
  by: string
  reason?: string
  /** The report that led to it. */
  report?: string
  post?: string
}

/** Every penalty goes through here: it takes effect, is logged, and the person is notified. */
export function punish(world: World, community: Community, { type, person, by, reason = '', report, post }: Penalty) {
  const { id, name, banned, timeouts } = community
  const until = Date.now() + TIMEOUT
  if (type === 'timeout') timeouts.set(person, until)
  if (type === 'kick' || type === 'ban') endMembership(community, person)
  if (type === 'ban') {
    banned.add(person)
    withdrawTags(world, id, person)
    takeOutOfEvents(world, community, person)
  }

  logActivity(world, {
    community_id: id,
    user_id: person,
    activity_type: type === 'notify-user' ? 'report-action' : `penalty-${type}`,
    staff_user_id: by,
    community_user_report_id: report,
    media_id: post,
  })
  const penaltyText = penaltyTexts[type]
  deliver(world, person, by, {
    notification_type: 'community_user_penalty',
    title: `You have been ${penaltyText} in <b>${name}</b>`,
    category: 'Community',
    icon_img_url: emblemOf(world, community),
    data: {
      object_type: 'community',
      object_id: id,
      community_id: id,
      communityName: name,
      penaltyText,
      reason,
      ...(type === 'timeout' && { timeoutExpiresAt: new Date(until).toISOString() }),
    },
  })
}
