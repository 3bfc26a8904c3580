import { push } from '../live/push'
import { preferencesOf, savePreferences } from '../world/game-preferences'
import { games as allGames, platforms } from '../world/games'
import { maySee } from '../world/privacy'
import { connectGame, disconnectGame, gamesPlayedBy } from '../world/user-games'
import type { World } from '../world/world'
import { createRouter, found } from './create-router'
import { anything, dictionaryOf, listOf, readWhole, record, text } from './read-body'

const gameWithId = (world: World, id: string) => found(allGames(world).find((game) => game.id === id))

const userGame = record({ game_id: text, platforms: listOf(record({ platform: text, gamer_tag: text })) })

export const games = createRouter()
  .get('/games', (c) => c.json(allGames(c.var.world)))
  .get('/platforms', (c) => c.json(platforms(c.var.world)))
  .get('/games/:id/platforms', (c) => {
    const { platformIds } = gameWithId(c.var.world, c.req.param('id'))
    return c.json(platforms(c.var.world).filter(({ id }) => platformIds.includes(id)))
  })

  .get('/user-games', (c) => c.json(gamesPlayedBy(c.var.world, c.var.me.id)))
  .post('/user-games', async (c) => {
    for (const { game_id, platforms } of await readWhole(c, listOf(userGame)))
      for (const { platform, gamer_tag } of platforms)
        connectGame(c.var.world, c.var.me.id, { id: game_id, platform_id: platform, gamer_tag })
    return c.json({})
  })
  .get('/user-games/:id/mutual', (c) => {
    const { world, me } = c.var
    if (!maySee(world, me.id, c.req.param('id'), 'profile')) return c.json([])
    const mine = gamesPlayedBy(world, me.id).map(({ id }) => id)
    const both = gamesPlayedBy(world, c.req.param('id')).filter(({ id }) => mine.includes(id))
    return c.json(both.map(({ id, platform_id }) => ({ ...gameWithId(world, id), platform_id })))
  })
  .delete('/user-platform-game', (c) => {
    const { game_id = '', platform_id = '' } = c.req.query()
    disconnectGame(c.var.world, c.var.me.id, game_id, platform_id)
    return c.json({})
  })

  .get('/game-preferences/:id', (c) => c.json(preferencesOf(c.var.world, c.var.me.id, c.req.param('id'))))
  .post('/game-preferences/:id', async (c) => {
    const { world, me } = c.var
    const game_id = c.req.param('id')
    savePreferences(world, me.id, game_id, await readWhole(c, dictionaryOf(anything)))
    push(world, me.id, { data: { data_push_type: 'game_preferences_updated', game_id } })
    return c.json({})
  })
