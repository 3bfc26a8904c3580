import type { CommunityLogRecord, PenaltyType } from 'app/api/records/community-settings'
import type { Store } from '../helpers/ask'

const activities: Record<PenaltyType, string> = {
  'notify-user': 'report-action',
  timeout: 'penalty-timeout',
  kick: 'penalty-kick',
  ban: 'penalty-ban',
}

/**
 * Whether the user has given a penalty, though its answer was lost. That the report is gone would prove nothing: a
 * colleague may have dismissed it.
 */
export async function isPunished(
  { environment, rootStore }: Store,
  communityId: string,
  penalty: PenaltyType,
  cause: Pick<CommunityLogRecord, 'media_id' | 'community_user_report_id'>,
) {
  const me = rootStore.userStore.id
  const log = await environment.api.fetchActivityLogs(communityId)
  if (log.kind !== 'ok') return false
  const wanted = Object.entries({ ...cause, staff_user_id: me, activity_type: activities[penalty] })
  return log.data.some((entry) => wanted.every(([key, value]) => entry[key as keyof CommunityLogRecord] === value))
}
