import { randomUUID } from 'node:crypto'
import type { CommunityLogRecord } from 'app/api/records/community-settings'
import { DAY } from './rate-limits'
import { onDeletion, stateSlice, type World } from './world'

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

/** In Ana's own club. Most members came before anybody wrote a log. */
const seeds: [daysAgo: number, entry: Omit<LogEntry, 'id' | 'community_id' | 'created_at'>][] = [
  [
    90,
    {
      user_id: 'user-sunny-side',
      activity_type: 'role-change',
      staff_user_id: 'user-ana',
      from_role: 'member',
      to_role: 'moderator',
    },
  ],
  [40, { user_id: 'user-tjark', activity_type: 'penalty-ban', staff_user_id: 'user-rook' }],
  [12, { user_id: 'user-sana', activity_type: 'join-community' }],
  [1, { user_id: 'user-bramble', activity_type: 'penalty-timeout', staff_user_id: 'user-sunny-side' }],
]

/** What members and staff of all communities did, the newest last. */
const communityLog = stateSlice(
  (): LogEntry[] => [],
  (_, world) => {
    for (const [daysAgo, entry] of seeds)
      logActivity(world, { community_id: 'healers-union', created_at: Date.now() - daysAgo * DAY, ...entry })
  },
)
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
