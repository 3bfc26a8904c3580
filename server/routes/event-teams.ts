import type { Context } from 'hono'
import { isBlockedWithAny } from '../world/blocks'
import { requirementsFor } from '../world/event-entries'
import {
  acceptInvite,
  createTeam,
  declineInvite,
  deleteTeam,
  inviteToTeam,
  kickFromTeam,
  leaveTeam,
  promoteInTeam,
  renameTeam,
  settleInvite,
} from '../world/event-team-changes'
import { eventTeamInvites, openInvites } from '../world/event-team-invites'
import {
  eventTeams as allTeams,
  chatOf,
  type EventTeam,
  isFull,
  isLocked,
  teamOf,
  teamSizeOf,
} from '../world/event-teams'
import { isJoinClosed, maySee, type StoredEvent } from '../world/events'
import { areFriends, friendsOf } from '../world/friendships'
import { conversationRecord } from './conversation-record'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { checkTeamName } from './event-team-names'
import { eventTeamInviteRecord, eventTeamRecord } from './event-team-record'
import { eventInPath } from './events'
import { listOf, readBody, text } from './read-body'

type Asked = Context<AppEnv>

/** The team in the path, for its members and for invited users. */
function teamInPath(c: Asked) {
  const { world, me } = c.var
  const team = found(allTeams(world).get(c.req.param('id') ?? ''))
  const isInvited = openInvites(world, (invite) => invite.team === team && invite.to === me.id).length > 0
  if (!team.members.has(me.id) && !isInvited) throw refuse(403, 'NotAllowed')
  return team
}

function ownTeamInPath(c: Asked) {
  const team = teamInPath(c)
  if (!team.members.has(c.var.me.id)) throw refuse(403, 'NotAllowed')
  return team
}

/** The team in the path, for its leader. */
function ledTeamInPath(c: Asked) {
  const team = ownTeamInPath(c)
  if (team.leader !== c.var.me.id) throw refuse(403, 'NotAllowed')
  return team
}

function otherInPath(c: Asked, { members }: EventTeam) {
  const person = c.req.param('user') ?? ''
  if (!members.has(person) || person === c.var.me.id) throw refuse(404, 'NotFound')
  return person
}

function refuseLocked(team: EventTeam) {
  if (isLocked(team)) throw refuse(400, 'EVENT_TEAM_LOCKED', 'The team is locked, and no changes can be made.')
}

/** Refuses users who can't create or join a team in this event. */
function refuseEntry({ var: { world, me } }: Asked, event: StoredEvent) {
  if (!teamSizeOf(event)) throw refuse(400, 'BadRequest', 'People enter this event alone.')
  if (isJoinClosed(event)) throw refuse(400, 'EVENT_JOIN_CLOSED')
  if (teamOf(world, event.id, me.id)) throw refuse(400, 'ALREADY_ON_TEAM', 'You already have a team in this event.')
  if (requirementsFor(world, event, me.id).some(({ type, status }) => type !== 'full-team' && status !== 'fulfilled'))
    throw refuse(400, 'REQUIREMENTS_NOT_MET', 'You have not met all the requirements.')
}

function inviteInPath(c: Asked) {
  const invite = found(eventTeamInvites(c.var.world).get(c.req.param('id') ?? ''))
  if (invite.to !== c.var.me.id) throw refuse(404, 'NotFound')
  return invite
}

const answerWith = (c: Asked, team: EventTeam) => c.json(eventTeamRecord(c.var.world, team, c.var.me.id))

export const eventTeams = createRouter()
  .get('/events/:id/current-team', (c) => answerWith(c, found(teamOf(c.var.world, eventInPath(c).id, c.var.me.id))))
  .get('/events/:id/pending-event-team-invites', (c) => {
    const { world, me } = c.var
    const { id } = eventInPath(c)
    const mine = openInvites(world, ({ team, to }) => to === me.id && team.event.id === id)
    return c.json(mine.map((invite) => eventTeamInviteRecord(world, invite)))
  })
  .get('/events/:id/friends-to-invite-team', (c) => {
    const { world, me } = c.var
    const { id: event } = eventInPath(c)
    const own = teamOf(world, event, me.id)
    const team = own?.id === c.req.query('event_team_id') ? own : undefined
    const invited = new Set(openInvites(world, (invite) => invite.team === team).map(({ to }) => to))
    return c.json(
      friendsOf(world, me.id).map(({ id: user_id, username, profilePicUrl }) => {
        const theirs = teamOf(world, event, user_id)
        const onYourTeam = theirs !== undefined && theirs === team
        return {
          user_id,
          username,
          profilePicUrl,
          onYourTeam,
          onOtherTeam: theirs !== undefined && !onYourTeam,
          invited: invited.has(user_id),
        }
      }),
    )
  })

  .post('/events/:id/teams-check-name', async (c) => {
    const { name } = await readBody(c, { name: text })
    const { world, me } = c.var
    const { id } = eventInPath(c)
    checkTeamName(world, id, name, teamOf(world, id, me.id))
    return c.json({})
  })
  .post('/events/:id/teams', async (c) => {
    const event = eventInPath(c)
    const { name } = await readBody(c, { name: text })
    refuseEntry(c, event)
    return answerWith(c, createTeam(c.var.world, event, checkTeamName(c.var.world, event.id, name), c.var.me.id))
  })

  .get('/event-teams/:id', (c) => answerWith(c, teamInPath(c)))
  .get('/event-teams/:id/dm-context', (c) =>
    c.json(conversationRecord(c.var.world, chatOf(c.var.world, ownTeamInPath(c)), c.var.me.id)),
  )
  .patch('/event-teams/:id/name', async (c) => {
    const team = ledTeamInPath(c)
    const { name } = await readBody(c, { name: text })
    renameTeam(c.var.world, team, checkTeamName(c.var.world, team.event.id, name, team))
    return answerWith(c, team)
  })
  .post('/event-teams/:id/leave', (c) => {
    const { world, me } = c.var
    const team = ownTeamInPath(c)
    refuseLocked(team)
    if (team.leader === me.id) throw refuse(400, 'LEADER_CANNOT_LEAVE', 'Select a new team captain to leave')
    leaveTeam(world, team, me.id)
    return c.json({})
  })
  .delete('/event-teams/:id', (c) => {
    const team = ledTeamInPath(c)
    refuseLocked(team)
    deleteTeam(c.var.world, team)
    return c.json({})
  })

  .post('/event-teams/:id/invites', async (c) => {
    const { world, me } = c.var
    const team = ownTeamInPath(c)
    const { userIds } = await readBody(c, { userIds: listOf(text) })
    refuseLocked(team)
    if (isFull(team)) throw refuse(400, 'EVENT_TEAM_FULL')
    const mayInvite = (id: string) => areFriends(world, me.id, id) && !isBlockedWithAny(world, id, team.members)
    if (!userIds.every(mayInvite)) throw refuse(403, 'NotAllowed')
    for (const id of new Set(userIds)) inviteToTeam(world, team, me.id, id)
    return c.json({})
  })
  .post('/event-teams/:id/uninvite/:user', (c) => {
    const team = ownTeamInPath(c)
    const person = c.req.param('user')
    for (const invite of openInvites(c.var.world, (one) => one.team === team && one.to === person))
      settleInvite(c.var.world, invite, 'withdrawn')
    return c.json({})
  })
  .post('/event-teams/:id/promote-owner/:user', (c) => {
    const team = ledTeamInPath(c)
    promoteInTeam(c.var.world, team, otherInPath(c, team))
    return c.json({})
  })
  .post('/event-teams/:id/kick/:user', (c) => {
    const team = ledTeamInPath(c)
    refuseLocked(team)
    kickFromTeam(c.var.world, team, otherInPath(c, team))
    return c.json({})
  })

  .post('/event-team-invites/:id/accept', (c) => {
    const invite = inviteInPath(c)
    const { team, status } = invite
    if (status === 'accepted' && team.members.has(c.var.me.id)) return c.json({})
    if (status !== 'pending' || isJoinClosed(team.event)) throw refuse(400, 'EVENT_TEAM_INVITE_EXPIRED')
    refuseEntry(c, team.event)
    if (isBlockedWithAny(c.var.world, invite.to, team.members) || !maySee(c.var.world, team.event, invite.to))
      throw refuse(400, 'EVENT_TEAM_INVITE_EXPIRED')
    if (isFull(team)) throw refuse(400, 'EVENT_TEAM_FULL')
    acceptInvite(c.var.world, invite)
    return c.json({})
  })
  .post('/event-team-invites/:id/decline', (c) => {
    const invite = inviteInPath(c)
    if (invite.status === 'pending') declineInvite(c.var.world, invite)
    return c.json({})
  })
