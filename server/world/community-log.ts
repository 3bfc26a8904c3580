import { randomUUID } from 'node:crypto'
import type { CommunityLogRecord } from 'app/api/records/community-settings'
import { onDeletion, part, type World } from './world'

type Activity =
  | 'role-change'
  | 'join-community'
  | 'leave-community'
  | 'tag-rejected'
  | 'tag-approved'
  | 'report-action'
  | 'penalty-timeout'
  | 'penalty-kick'
  | 'penalty-ban'
  | 'unbanned'

export type LogEntry = Pick<
  CommunityLogRecord,
  | 'id'
  | 'community_id'
  | 'user_id'
  | 'staff_user_id'
  | 'media_id'
  | 'community_user_report_id'
  | 'from_role'
  | 'to_role'
> & { activity_type: Activity; created_at: number }

/** What members and staff of all communities did, the newest last. */
export const communityLog = part((): LogEntry[] => [])
onDeletion(communityLog, (all, person) => {
  all.splice(0, Infinity, ...all.filter(({ user_id }) => user_id !== person))
  for (const entry of all) if (entry.staff_user_id === person) entry.staff_user_id = ''
})

export function logActivity(world: World, given: Omit<LogEntry, 'id' | 'created_at'> & { created_at?: number }) {
  communityLog(world).push({ id: randomUUID(), created_at: Date.now(), ...given })
}

const violations: Activity[] = ['report-action', 'penalty-timeout', 'penalty-kick', 'penalty-ban']

export const logOf = (world: World, community: string) =>
  communityLog(world)
    .filter(({ community_id }) => community_id === community)
    .reverse()

export const violationsOf = (world: World, community: string, person: string) =>
  logOf(world, community).filter(
    ({ user_id, activity_type }) => user_id === person && violations.includes(activity_type),
  )
