import type { EventTeamInviteRecord, EventTeamRecord } from 'app/api/records/event-teams'
import { type EventTeamInvite, openInvites } from '../world/event-team-invites'
import { type EventTeam, isFull, isLocked, teamSizeOf } from '../world/event-teams'
import { people } from '../world/people'
import type { World } from '../world/world'

function getRole({ leader, members }: EventTeam, viewer: string) {
  if (leader === viewer) return 'owner'
  return members.has(viewer) ? 'member' : null
}

/** A team as one person sees it. */
export function eventTeamRecord(world: World, team: EventTeam, viewer: string): EventTeamRecord {
  const { id, name, event, leader, members, createdAt, updatedAt } = team
  const invited = openInvites(world, (invite) => invite.team === team).map(({ to }) => to)
  return {
    id,
    name,
    event_id: event.id,
    team_size: teamSizeOf(event) ?? 0,
    created_at: createdAt,
    updated_at: updatedAt,
    role: getRole(team, viewer),
    members: [...members, ...invited]
      .flatMap((person) => people(world).get(person) ?? [])
      .map(({ id: user_id, username, profilePicUrl, verified }) => ({
        user_id,
        username,
        profilePicUrl,
        verified: Boolean(verified),
        isPendingInvite: !members.has(user_id),
        isLeader: user_id === leader,
        event_team_id: id,
      })),
    isTeamFull: isFull(team),
    isTeamLocked: isLocked(team),
  }
}

export const eventTeamInviteRecord = (
  world: World,
  { id, team, from, to, status, createdAt }: EventTeamInvite,
): EventTeamInviteRecord => ({
  id,
  event_team_id: team.id,
  from_user_id: from,
  to_user_id: to,
  status,
  expires_at: team.event.join_closes_at,
  created_at: createdAt,
  updated_at: createdAt,
  eventTeam: eventTeamRecord(world, team, to),
})
