import { endConversation, joinConversation, leaveConversation } from './conversations'
import { participants } from './event-entries'
import { addInvite, type EventTeamInvite, eventTeamInvites, openInvites } from './event-team-invites'
import { refreshEvent, refreshTeam, tellOfRemoval, tellOfTeamInvite, tellTeam, tellTeamIsFull } from './event-team-news'
import { addTeam, chatOf, type EventTeam, eventTeams, isFull, teamOf } from './event-teams'
import { hasStarted, type StoredEvent } from './events'
import { withdrawRequest } from './notifications'
import { onDeletion, type World } from './world'

/** The longest-standing member replaces a deleted leader. Once the event has started, a deleted user's place stays. */
onDeletion(eventTeams, (all, person, world) => {
  for (const [id, team] of all) {
    const [heir] = [...team.members].filter((member) => member !== person)
    if (team.leader === person) team.leader = heir ?? ''
    if (hasStarted(team.event) || !team.members.delete(person)) continue
    if (heir) tellTeam(world, team, 'left', '')
    else all.delete(id)
  }
})

export const createTeam = (world: World, event: StoredEvent, name: string, leader: string) =>
  addTeam(eventTeams(world), event, name, leader)

export function renameTeam(world: World, team: EventTeam, name: string) {
  team.name = name
  team.updatedAt = Date.now()
  chatOf(world, team).name = name
  refreshTeam(world, team)
}

/** Does nothing if the person is already a member or invited. */
export function inviteToTeam(world: World, team: EventTeam, from: string, to: string) {
  if (team.members.has(to) || openInvites(world, (one) => one.team === team && one.to === to).length) return
  tellOfTeamInvite(world, addInvite(eventTeamInvites(world), team, from, to))
}

export function settleInvite(world: World, invite: EventTeamInvite, status: EventTeamInvite['status']) {
  invite.status = status
  withdrawRequest(world, invite.to, invite.id)
  if (status === 'withdrawn') refreshEvent(world, invite.team.event, invite.to)
}

export function acceptInvite(world: World, invite: EventTeamInvite) {
  const { team, to } = invite
  settleInvite(world, invite, 'accepted')
  team.members.add(to)
  joinConversation(world, chatOf(world, team), to)
  if (isFull(team)) tellTeamIsFull(world, team, to)
  else tellTeam(world, team, 'joined', to)
}

export function declineInvite(world: World, invite: EventTeamInvite) {
  settleInvite(world, invite, 'declined')
  tellTeam(world, invite.team, 'declined', invite.to)
}

function removeMember(world: World, team: EventTeam, person: string) {
  team.members.delete(person)
  leaveConversation(world, chatOf(world, team), person)
}

export function promoteInTeam(world: World, team: EventTeam, person: string) {
  team.leader = person
  refreshTeam(world, team)
}

export function kickFromTeam(world: World, team: EventTeam, person: string) {
  removeMember(world, team, person)
  refreshTeam(world, team, person)
  tellOfRemoval(world, team, person)
}

export function leaveTeam(world: World, team: EventTeam, person: string) {
  removeMember(world, team, person)
  tellTeam(world, team, 'left', person)
}

export function deleteTeam(world: World, team: EventTeam) {
  eventTeams(world).delete(team.id)
  for (const invite of openInvites(world, (one) => one.team === team)) settleInvite(world, invite, 'withdrawn')
  refreshTeam(world, team)
  tellTeam(world, team, 'deleted', team.leader)
  const chat = chatOf(world, team)
  for (const member of team.members) leaveConversation(world, chat, member)
  endConversation(world, chat)
}

/** Also leaves the team. Its longest-standing member replaces a leader who leaves; without members, it is deleted. */
export function leaveEvent(world: World, event: StoredEvent, person: string) {
  participants.remove(world, event.id, person)
  const team = teamOf(world, event.id, person)
  if (!team) return
  const [heir] = [...team.members].filter((member) => member !== person)
  if (!heir) return deleteTeam(world, team)
  if (team.leader === person) team.leader = heir
  leaveTeam(world, team, person)
}
