import type { CommunityLogRecord, CommunityReportRecord } from 'app/api/records/community-settings'
import type { LogEntry } from '../world/community-log'
import { people } from '../world/people'
import { type Report, reports } from '../world/reports'
import type { World } from '../world/world'

function personRecord(world: World, id: string | null | undefined) {
  const person = people(world).get(id ?? '')
  return person ? { user_id: person.id, username: person.username, profilePicUrl: person.profilePicUrl ?? '' } : null
}

/** A report as the staff of one community see it, without the reported content. */
export function reportRecord(world: World, report: Report, community_id: string): CommunityReportRecord {
  const { id, reported_user_id, reporter_user_id, target, category, sub_category, message, game_id, rule_id } = report
  const settled = report.settled.get(community_id)
  return {
    id,
    community_id,
    reported_user_id,
    reporter_user_id,
    media_id: target.type === 'media' ? target.id : null,
    comment_id: target.type === 'comment' ? target.id : null,
    category,
    sub_category,
    message,
    game_id,
    rule_id,
    penalty_type: settled?.penalty ?? null,
    penalty_by_user_id: settled?.by ?? null,
    created_at: report.created_at,
    reportedUser: personRecord(world, reported_user_id),
    reporterUser: personRecord(world, reporter_user_id),
  }
}

export function logRecord(world: World, entry: LogEntry): CommunityLogRecord {
  const report = reports(world).get(entry.community_user_report_id ?? '')
  return {
    ...entry,
    user: personRecord(world, entry.user_id),
    staffUser: personRecord(world, entry.staff_user_id),
    communityUserReport: report ? reportRecord(world, report, entry.community_id) : null,
  }
}
