import type { UserGameRow } from 'app/api/records/games'
import { forgetKeys } from './forget'
import { games } from './games'
import { listedPeople } from './people'
import { maySee } from './privacy'
import { onDeletion, stateSlice, type World } from './world'

/** Games by user id. */
const userGames = stateSlice(
  () => new Map<string, UserGameRow[]>(),
  (all, world) => {
    for (const [at, { id, username }] of listedPeople(world).entries()) {
      if (!id.startsWith('user-')) continue // has only just joined
      const played = games(world).filter(
        (game, place) => (at + place) % 3 === 0 || (game.id === 'valorant-id' && at < 20),
      )
      const rows = played.map((game) => ({
        id: game.id,
        platform_id: game.platformIds[at % game.platformIds.length] as string,
        gamer_tag: `${username}#${1000 + at}`,
      }))
      all.set(id, rows)
    }
  },
)
onDeletion(userGames, forgetKeys)

export const gamesPlayedBy = (world: World, person: string) => userGames(world).get(person) ?? []

/** A person's name in a game, if they let the viewer see it. */
export const gamerTagFor = (world: World, viewer: string, person: string, game: string | null | undefined) =>
  maySee(world, viewer, person, 'in-game-name')
    ? gamesPlayedBy(world, person).find(({ id }) => id === game)?.gamer_tag
    : undefined

/** One account for each game and platform. */
export function connectGame(world: World, person: string, row: UserGameRow) {
  disconnectGame(world, person, row.id, row.platform_id)
  userGames(world).set(person, [...gamesPlayedBy(world, person), row])
}

export function disconnectGame(world: World, person: string, game: string, platform: string) {
  const others = gamesPlayedBy(world, person).filter((one) => one.id !== game || one.platform_id !== platform)
  userGames(world).set(person, others)
}
