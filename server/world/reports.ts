import { randomUUID } from 'node:crypto'
import type { PenaltyType, ReportPayload } from 'app/api/records/community-settings'
import { moderation } from 'app/i18n/en/moderation'
import { comments, removeComment } from './comments'
import { type Community, communities, permissionsIn } from './communities'
import { notify } from './notifications'
import { settleTag } from './post-tags'
import { posts, removePost } from './posts'
import { addSeedReports } from './report-seeds'
import { standsIn } from './rights'
import { onDeletion, part, type World } from './world'

export interface Report extends ReportPayload {
  id: string
  reporter_user_id: string
  target: { type: 'user' | 'media' | 'comment' | 'community'; id: string }
  /** Whose doing it is about; still known when the content is gone. */
  reported_user_id: string | null
  created_at: number
  /** The communities to whose staff its reporter has turned. */
  toldTo: Set<string>
  /** The communities that have shown it since. Its author may take it back or reword it: it stays reported there. */
  shownIn: Set<string>
  /** What the staff of each community have made of it, by the community's id: a penalty, or nothing. */
  settled: Map<string, { by: string; penalty?: PenaltyType }>
}

export const reports = part(
  () => new Map<string, Report>(),
  (all, world) => addSeedReports(world, (given) => keep(all, world, given)),
)
/** What others have done stays reported, by nobody. */
onDeletion(reports, (all, person) => {
  for (const [id, report] of all) {
    if (report.reported_user_id === person) all.delete(id)
    if (report.reporter_user_id === person) report.reporter_user_id = ''
    for (const settled of report.settled.values()) if (settled.by === person) settled.by = ''
  }
})

export type GivenReport = ReportPayload &
  Pick<Report, 'reporter_user_id' | 'target'> &
  Partial<Pick<Report, 'id' | 'created_at'>>

function keep(all: Map<string, Report>, world: World, given: GivenReport) {
  const { type, id } = given.target
  const author = { media: posts, comment: comments }[type as 'media' | 'comment']?.(world).get(id)?.user_id
  const reported_user_id = author ?? (type === 'user' ? id : null)
  const report: Report = {
    id: randomUUID(),
    created_at: Date.now(),
    ...given,
    reported_user_id,
    toldTo: new Set(given.community_id ? [given.community_id] : []),
    shownIn: new Set(),
    settled: new Map(),
  }
  all.set(report.id, report)
  return report
}

const concernedBy = (world: World, report: Report) =>
  [...communities(world).values()].filter((club) => concerns(world, report, club))

/**
 * What somebody says once more about the same thing takes the place of what they said, until that is settled. Only about
 * a person they tell each community something of its own: a post or comment waits for all that show it.
 */
export function addReport(world: World, given: GivenReport) {
  const { reporter_user_id, target, community_id } = given
  const known = [...reports(world).values()].find(
    (one) =>
      one.reporter_user_id === reporter_user_id &&
      one.target.type === target.type &&
      one.target.id === target.id &&
      (target.type !== 'user' || one.community_id === community_id) &&
      !one.settled.size,
  )
  const asked = known ? concernedBy(world, known) : []
  const report = known ? Object.assign(known, { created_at: Date.now(), ...given }) : keep(reports(world), world, given)
  if (community_id) report.toldTo.add(community_id)
  for (const club of concernedBy(world, report)) if (!asked.includes(club)) askStaff(world, club, report)
}

function askStaff(world: World, club: Community, { id, reported_user_id, reporter_user_id }: Report) {
  for (const member of club.members.keys())
    if (member !== reported_user_id && permissionsIn(club, member).includes('mod_community'))
      notify(world, member, reporter_user_id, {
        notification_type: 'community_user_report',
        title: `A report waits for you in <b>${club.name}</b>`,
        category: 'Community',
        data: { object_type: 'community', object_id: club.id, community_id: club.id, community_user_report_id: id },
      })
}

const objectTypes = { media: 'user-media', comment: 'user-comment' } as const

/** What is reported shows on the community's pages, so that its staff may take it down there. */
export function isRemovable(world: World, { target: { type, id } }: Report, { id: community }: Community) {
  if (type !== 'media' && type !== 'comment') return false
  const isThere = type === 'media' ? posts(world).get(id)?.archived === 0 : comments(world).get(id)?.archived === 0
  return isThere && standsIn(world, community, objectTypes[type], id)
}

/** A report is for the communities that its reporter has named, and for those that show the post or comment. */
function concerns(world: World, report: Report, community: Community) {
  const { target, toldTo, shownIn } = report
  if (isRemovable(world, report, community)) shownIn.add(community.id)
  return target.type !== 'community' && (toldTo.has(community.id) || shownIn.has(community.id))
}

/** Those that wait for the community's staff, the newest first. */
export const openReports = (world: World, community: Community) =>
  [...reports(world).values()]
    .filter((report) => !report.settled.has(community.id) && concerns(world, report, community))
    .sort((one, other) => other.created_at - one.created_at)

/** Whoever was punished for a post or comment isn't judged for it again. */
export function settleReportsOf(world: World, id: string, community: Community, by: string) {
  for (const one of openReports(world, community))
    if (one.target.type !== 'user' && one.target.id === id) one.settled.set(community.id, { by })
}

/** From the community's pages only: the rest of a person's page is their own. */
export function takeDown(world: World, { target: { type, id } }: Report, community: Community, by: string) {
  const comment = type === 'comment' && comments(world).get(id)
  if (comment) removeComment(world, comment)
  const post = type === 'media' && posts(world).get(id)
  if (!post) return
  if (post.isByCommunity) removePost(world, post)
  settleTag(world, post, community.id, 'rejected', by)
}

/** In the words of the rule that was broken, else of the kind of report. */
export function reasonOf({ category = '', rule_id }: Report, { rules }: Community) {
  const texts: Record<string, string> = moderation.reportSheet
  return rules.find(({ id }) => id === rule_id)?.title ?? texts[category] ?? texts.other ?? ''
}
