import type { LobbyRequestRecord } from 'app/api/records/lobbies'
import type { Context } from 'hono'
import { isBlockedWithAny } from '../world/blocks'
import { enterLobby, lobbyOf } from '../world/lobbies'
import { tellOfAcceptance } from '../world/lobby-news'
import {
  addLobbyRequest,
  isWish,
  type LobbyRequest,
  removeLobbyRequest,
  lobbyRequests as requests,
} from '../world/lobby-requests'
import { people } from '../world/people'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { lobbyUser } from './lobby-record'
import { listOf, optional, readBody, text } from './read-body'

export const lobbyRequests = createRouter()
  /** Invitations by the signed-in user from the current lobby. */
  .get('/lobby-request-sent', (c) => {
    const { world, me } = c.var
    const lobby = lobbyOf(world, me.id)
    const sent = [...requests(world).values()].filter((one) => one.sender === me.id && one.lobby === lobby)
    return c.json(
      sent.flatMap(({ id, lobby, person }): LobbyRequestRecord[] => {
        const user = lobbyUser(world, person)
        return user ? [{ lobby_request_id: id, lobby_id: lobby.id, ...user }] : []
      }),
    )
  })

  .post('/lobby-request', async (c) => {
    const { world, me } = c.var
    const lobby = found(lobbyOf(world, me.id))
    if (lobby.isPrivate && !lobby.membersCanInvite && lobby.leader !== me.id) throw refuse(403, 'NotAllowed')
    const { userIds, game_id } = await readBody(c, { userIds: listOf(text), game_id: optional(text) })
    if (!userIds.length || !userIds.every((id) => people(world).has(id))) throw refuse(400, 'BadRequest')
    if (game_id) lobby.games.add(game_id)
    for (const id of userIds) addLobbyRequest(world, lobby, id, me.id)
    return c.json({})
  })

  .post('/lobby-request/:id/accept', (c) => {
    const request = answered(c)
    // A blocked user may have joined since.
    if (isBlockedWithAny(c.var.world, request.person, request.lobby.members)) throw refuse(404, 'NotFound')
    enterLobby(c.var.world, request.lobby, request.person)
    if (isWish(request)) tellOfAcceptance(c.var.world, request.person)
    return c.json({})
  })
  .post('/lobby-request/:id/decline', (c) => {
    removeLobbyRequest(c.var.world, answered(c))
    return c.json({})
  })
  .delete('/lobby-request/:id', (c) => {
    const request = requestInPath(c)
    if (request.sender !== c.var.me.id) throw refuse(403, 'NotAllowed')
    removeLobbyRequest(c.var.world, request)
    return c.json({})
  })

const requestInPath = (c: Context<AppEnv>) => found(requests(c.var.world).get(c.req.param('id') ?? ''))

/** The leader answers requests to join, the invited user answers invitations. */
function answered(c: Context<AppEnv>): LobbyRequest {
  const request = requestInPath(c)
  const { lobby, person } = request
  if (c.var.me.id !== (isWish(request) ? lobby.leader : person)) throw refuse(403, 'NotAllowed')
  return request
}
