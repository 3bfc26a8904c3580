import { LONGEST } from 'app/api/records/limits'
import type { Context } from 'hono'
import { isBlockedBetween, isBlockedWithAny } from '../world/blocks'
import { tellOfEndorsement } from '../world/friend-news'
import { lobbies as allLobbies, enterLobby, leaveLobby, lobbyOf, openLobby } from '../world/lobbies'
import { tellMembers, tellOfKick } from '../world/lobby-news'
import { addLobbyRequest } from '../world/lobby-requests'
import { people } from '../world/people'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { matchesTogether } from './lobby-matches'
import { lobbyRecord } from './lobby-record'
import { flag, optional, readBody, textUpTo } from './read-body'

type Asked = Context<AppEnv>

const ownLobby = ({ var: { world, me } }: Asked) => found(lobbyOf(world, me.id))
const lobbyInPath = (c: Asked) => found(allLobbies(c.var.world).get(c.req.param('id') ?? ''))

/** Refuses users whom the leader removed, or whom a block separates from a member. */
const openedInPath = (c: Asked) => {
  const lobby = lobbyInPath(c)
  if (lobby.kicked.has(c.var.me.id)) throw refuse(403, 'REMOVED_FROM_LOBBY')
  if (isBlockedWithAny(c.var.world, c.var.me.id, lobby.members)) throw refuse(404, 'NotFound')
  return lobby
}

const ledLobby = (c: Asked) => {
  const lobby = ownLobby(c)
  if (lobby.leader !== c.var.me.id) throw refuse(403, 'NotAllowed', 'Only the leader may do this.')
  return lobby
}

const endorsements = ['good-teammate', 'game-leader', 'positive-person', 'good-teacher']
const refusedWords = /\b(damn|hell|crap)\b/i

export const lobbies = createRouter()
  .get('/lobby', (c) => c.json(lobbyRecord(c.var.world, ownLobby(c))))
  .get('/lobby/games', (c) => c.json([...ownLobby(c).games]))
  .get('/lobby/match-history', (c) => {
    const { world, me } = c.var
    return c.json(matchesTogether(world, me.id, lobbyOf(world, me.id)?.members))
  })
  .get('/lobby/:id/dm-context', (c) => {
    const lobby = ownLobby(c)
    if (lobby !== lobbyInPath(c)) throw refuse(403, 'NotAllowed')
    return c.json({ id: lobby.conversation.id })
  })

  .post('/lobby', (c) => c.json(lobbyRecord(c.var.world, openLobby(c.var.world, c.var.me.id))))
  .post('/lobby/leave', (c) => {
    ownLobby(c)
    leaveLobby(c.var.world, c.var.me.id)
    return c.json({})
  })

  .patch('/lobby/:id', async (c) => {
    const lobby = ledLobby(c)
    if (lobby !== lobbyInPath(c)) throw refuse(403, 'NotAllowed')
    const { name, is_private, request_to_join, members_can_invite } = await readBody(c, {
      name: optional(textUpTo(LONGEST.lobbyName)),
      is_private: optional(flag),
      request_to_join: optional(flag),
      members_can_invite: optional(flag),
    })
    const newName = name?.trim() ?? ''
    if (refusedWords.test(newName)) throw refuse(400, 'BadRequest')
    if (name !== undefined) lobby.name = newName || null
    lobby.isPrivate = is_private ?? lobby.isPrivate
    lobby.requestToJoin = request_to_join ?? lobby.requestToJoin
    lobby.membersCanInvite = members_can_invite ?? lobby.membersCanInvite
    lobby.updatedAt = Date.now()
    tellMembers(c.var.world, lobby, 'lobby_update')
    return c.json(lobbyRecord(c.var.world, lobby))
  })

  .post('/lobby/:id/join', (c) => {
    const lobby = openedInPath(c)
    if (lobby.isPrivate) throw refuse(403, 'LOBBY_PRIVATE', 'This lobby is private: ask to join it.')
    enterLobby(c.var.world, lobby, c.var.me.id)
    return c.json({})
  })
  .post('/lobby/:id/join-request', (c) => {
    const lobby = openedInPath(c)
    if (!lobby.requestToJoin) throw refuse(403, 'LOBBY_PRIVATE')
    addLobbyRequest(c.var.world, lobby, c.var.me.id, c.var.me.id)
    return c.json({})
  })

  .post('/lobby-users/:id/kick', (c) => {
    const { world, me } = c.var
    const id = c.req.param('id')
    const { members, kicked } = ledLobby(c)
    if (!members.has(id) || id === me.id) throw refuse(403, 'NotAllowed')
    kicked.add(id)
    leaveLobby(world, id)
    tellOfKick(world, id, me.id)
    return c.json({})
  })
  .post('/user-endorsements/:id/:type', (c) => {
    const { id, type } = c.req.param()
    const { world, me } = c.var
    if (!endorsements.includes(type) || found(people(world).get(id)) === me) throw refuse(400, 'BadRequest')
    if (isBlockedBetween(world, me.id, id)) throw refuse(403, 'NotAllowed')
    tellOfEndorsement(world, id, me.id, type)
    return c.json({})
  })
