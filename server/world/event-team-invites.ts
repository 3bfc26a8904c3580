import { randomUUID } from 'node:crypto'
import { eventTeamSeeds } from './event-team-seeds'
import { type EventTeam, teamsOf } from './event-teams'
import { isJoinClosed } from './events'
import { forgetRecords } from './forget'
import { personNamed } from './people'
import { onDeletion, stateSlice, type World } from './world'

/** Kept after it was answered, so that a repeated "accept" still finds it. */
export interface EventTeamInvite {
  id: string
  team: EventTeam
  from: string
  to: string
  status: 'pending' | 'accepted' | 'declined' | 'withdrawn'
  createdAt: number
}

export const eventTeamInvites = stateSlice(
  () => new Map<string, EventTeamInvite>(),
  (all, world) => {
    for (const { event, name, invited = [] } of eventTeamSeeds) {
      const team = teamsOf(world, `event-${event}`).find((one) => one.name === name)
      for (const username of invited) {
        const to = personNamed(world, username)?.id
        if (team && to) addInvite(all, team, team.leader, to)
      }
    }
  },
)
onDeletion(eventTeamInvites, forgetRecords('from', 'to'))

export function addInvite(all: Map<string, EventTeamInvite>, team: EventTeam, from: string, to: string) {
  const invite: EventTeamInvite = { id: randomUUID(), team, from, to, status: 'pending', createdAt: Date.now() }
  all.set(invite.id, invite)
  return invite
}

/** Invitations end with the time to join. */
export const openInvites = (world: World, fits: (invite: EventTeamInvite) => boolean) =>
  [...eventTeamInvites(world).values()].filter(
    (invite) => invite.status === 'pending' && !isJoinClosed(invite.team.event) && fits(invite),
  )
