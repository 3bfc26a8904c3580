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
import { onDeletion, stateSlice, type World } from './world'

export interface Report extends ReportPayload {
  id: string
  reporter_user_id: string
  target: { type: 'user' | 'media' | 'comment' | 'community'; id: string }
  /** The reported user, or the content's author. Known even after the content is gone. */
  reported_user_id: string | null
  created_at: number
  /** Communities to whose staff the reporter sent it. */
  toldTo: Set<string>
  /** Communities that have shown the content since. It stays reported there, even if its author deletes or edits it. */
  shownIn: Set<string>
  /** Each community's decision, by its id: a penalty, or none. */
  settled: Map<string, { by: string; penalty?: PenaltyType }>
}

export const reports = stateSlice(
  () => new Map<string, Report>(),
  (all, world) => addSeedReports(world, (given) => keep(all, world, given)),
)
/** A deleted user's reports about others stay, without their name. */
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
 * A repeated report by the same user replaces the first, until that is settled. Reports about a person are separate for
 * each community; one about a post or comment goes to all communities that show it.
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

/** Whether the community shows the reported content, so that its staff can remove it there. */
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

/** Reports that wait for the community's staff, newest first. */
export const openReports = (world: World, community: Community) =>
  [...reports(world).values()]
    .filter((report) => !report.settled.has(community.id) && concerns(world, report, community))
    .sort((one, other) => other.created_at - one.created_at)

/** Settles all reports about a post or comment, so that its author isn't punished twice. */
export function settleReportsOf(world: World, id: string, community: Community, by: string) {
  for (const one of openReports(world, community))
    if (one.target.type !== 'user' && one.target.id === id) one.settled.set(community.id, { by })
}

/** Deletes comments. A user's own post is only removed from the community, and stays on their page. */
export function takeDown(world: World, { target: { type, id } }: Report, community: Community, by: string) {
  const comment = type === 'comment' && comments(world).get(id)
  if (comment) removeComment(world, comment)
  const post = type === 'media' && posts(world).get(id)
  if (!post) return
  if (post.isByCommunity) removePost(world, post)
  settleTag(world, post, community.id, 'rejected', by)
}

/** The title of the broken rule, or else the name of the report's category. */
export function reasonOf({ category = '', rule_id }: Report, { rules }: Community) {
  const texts: Record<string, string> = moderation.reportSheet
  return rules.find(({ id }) => id === rule_id)?.title ?? texts[category] ?? texts.other ?? ''
}
