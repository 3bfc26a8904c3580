import { push } from '../live/push'
import { type EventTeamInvite, openInvites } from './event-team-invites'
import type { EventTeam } from './event-teams'
import type { StoredEvent } from './events'
import { notify } from './notifications'
import { people } from './people'
import type { World } from './world'

const nameOf = (world: World, person: string) => people(world).get(person)?.username ?? 'Somebody'

const aboutTeam = ({ id, event }: EventTeam) => ({ object_type: 'event-team', object_id: id, event_id: event.id })

/** A "Request": it can be withdrawn by the invitation's id. */
export const tellOfTeamInvite = (world: World, { id, team, from, to }: EventTeamInvite) =>
  notify(world, to, from, {
    notification_type: 'event_team_invite',
    title: `<b>${nameOf(world, from)}</b> invited you to the team <b>${team.name}</b> for <b>${team.event.name}</b>`,
    category: 'Request',
    data: { object_type: 'event-team-invite', object_id: id, event_id: team.event.id, from_user_id: from },
  })

/** Notifies all members except the one who caused it. `by` is empty if that user has just deleted their account. */
export function tellTeam(world: World, team: EventTeam, kind: 'joined' | 'left' | 'declined' | 'deleted', by: string) {
  const who = `<b>${nameOf(world, by)}</b>`
  const { notification_type, title } = {
    joined: { notification_type: 'event_team_user_joined', title: `${who} joined your team <b>${team.name}</b>` },
    left: { notification_type: 'event_team_user_left', title: `${who} left your team <b>${team.name}</b>` },
    declined: {
      notification_type: 'event_team_invite_decline',
      title: `${who} won’t join your team <b>${team.name}</b>`,
    },
    deleted: { notification_type: 'event_team_deleted', title: `${who} deleted your team <b>${team.name}</b>` },
  }[kind]
  for (const member of team.members)
    if (member !== by)
      notify(world, member, by, {
        notification_type,
        title,
        category: 'Event',
        data: { ...aboutTeam(team), from_user_id: by },
      })
}

/** Notifies the other members that the team is full, and so takes part. */
export function tellTeamIsFull(world: World, team: EventTeam, newcomer: string) {
  for (const member of team.members)
    if (member !== newcomer)
      notify(world, member, newcomer, {
        notification_type: 'event_team_full',
        title: `<b>${nameOf(world, newcomer)}</b> joined <b>${team.name}</b>. Your team is full: you’re in <b>${team.event.name}</b>!`,
        category: 'Event',
        data: { ...aboutTeam(team), from_user_id: newcomer },
      })
}

/** A silent message makes somebody's apps reload the event and their team in it. */
export const refreshEvent = (world: World, { id }: StoredEvent, to: string) =>
  push(world, to, { data: { data_push_type: 'event_team_updated', event_id: id } })

/** Call this after a team was changed or deleted. Invited users see it, too. */
export function refreshTeam(world: World, team: EventTeam, ...removed: string[]) {
  const invited = openInvites(world, (invite) => invite.team === team).map(({ to }) => to)
  for (const to of [...team.members, ...invited, ...removed]) refreshEvent(world, team.event, to)
}

export const tellOfRemoval = (world: World, team: EventTeam, person: string) =>
  notify(world, person, team.leader, {
    notification_type: 'event_team_removed',
    title: `<b>${nameOf(world, team.leader)}</b> removed you from the team <b>${team.name}</b>`,
    category: 'Event',
    data: { ...aboutTeam(team), from_user_id: team.leader },
  })
