import type { Context } from 'hono'
import { games } from '../world/games'
import { lobbyOf } from '../world/lobbies'
import { tellOfSearch } from '../world/lobby-news'
import { accept, matchPeople } from '../world/looking-for-group/matchmaking'
import {
  cancelSearch,
  chooseRoles,
  isRunning,
  searches,
  searchOf,
  startSearch,
} from '../world/looking-for-group/searches'
import { gamesPlayedBy } from '../world/user-games'
import { type AppEnv, createRouter, found, refuse } from './create-router'
import { searchRecord } from './looking-for-group-record'
import { listOf, optional, readBody, record, text } from './read-body'

const ownSearch = ({ req, var: { world, me } }: Context<AppEnv>) => {
  const search = found(searches(world).get(req.param('id') ?? ''))
  if (search.person !== me.id) throw refuse(404, 'NotFound')
  return search
}
const runningSearch = (c: Context<AppEnv>) => {
  const search = ownSearch(c)
  if (!isRunning(search)) throw refuse(404, 'NotFound')
  return search
}

const choices = { roles: optional(listOf(text)), characters: optional(listOf(text)), maps: optional(listOf(text)) }

export const lookingForGroup = createRouter()
  .use('/looking-for-group-event/*', async (c, next) => {
    matchPeople(c.var.world)
    await next()
    matchPeople(c.var.world)
  })
  .get('/looking-for-group-event/unlock-progress', (c) => c.json({ showLfg: true, unlockLfgProgress: 1 }))
  .get('/looking-for-group-event', (c) => c.json(searchRecord(c.var.world, found(searchOf(c.var.world, c.var.me.id)))))
  .get('/looking-for-group-event/:id', (c) => c.json(searchRecord(c.var.world, ownSearch(c))))

  .post('/looking-for-group-event', async (c) => {
    const { world, me } = c.var
    const { game_id, game_preferences } = await readBody(c, {
      game_id: text,
      game_preferences: record({ matchTypes: listOf(text), ...choices }),
    })
    if (searchOf(world, me.id)) throw refuse(409, 'Conflict')
    const lobby = lobbyOf(world, me.id)
    if (lobby && lobby.leader !== me.id) throw refuse(403, 'NotAllowed', 'Only the leader may search for the lobby.')
    const members = [me.id, ...[...(lobby?.members ?? [])].filter((member) => member !== me.id)]
    if (members.some((person) => !gamesPlayedBy(world, person).some(({ id }) => id === game_id)))
      throw refuse(400, 'LFG_GAME_NOT_CONNECTED')
    if (!game_preferences.matchTypes.length) throw refuse(400, 'BadRequest')
    startSearch(world, members, game_id, game_preferences)
    tellOfSearch(world, members, me.id, games(world).find(({ id }) => id === game_id)?.name ?? '')
    return c.json(searchRecord(world, found(searchOf(world, me.id))))
  })
  .post('/looking-for-group-event/:id/roles', async (c) => {
    const search = runningSearch(c)
    if (!['pending-role', 'waiting-lobby-roles'].includes(search.status)) throw refuse(409, 'Conflict')
    chooseRoles(search, await readBody(c, choices))
    return c.json({})
  })
  .post('/looking-for-group-event/:id/accept', (c) => {
    const search = runningSearch(c)
    if (search.status === 'pending') throw refuse(409, 'Conflict')
    accept(c.var.world, search)
    return c.json({})
  })
  .delete('/looking-for-group-event/:id', (c) => {
    cancelSearch(c.var.world, runningSearch(c))
    return c.json({})
  })
