import { pictureUrl } from '../../pictures/picture-url'
import { playGolf, sum, toPar } from '../../world/matches/golf'
import { GOLF, LOL, type Match } from '../../world/matches/matches'
import { playShooter, result, tally } from '../../world/matches/shooter'
import { playStrategy, teamSum } from '../../world/matches/strategy'
import type { World } from '../../world/world'

/** How a match went for one person, whatever the game. */
interface Outcome {
  mode: string
  place: string
  picture: string
  face?: string
  /** Describes the face for screen readers, unless nearby text already does. */
  hero?: string
  isWon?: boolean
  score: string
  kills?: number
  line: string
}

const isMe = (userId: string) => (player: { person?: string }) => player.person === userId

export function outcomeOf(world: World, match: Match, userId: string): Outcome {
  if (match.game_id === GOLF) {
    const round = playGolf(world, match)
    const player = round.players.find(isMe(userId)) ?? round.players[0]
    if (!player) throw new Error('Nobody played')
    return {
      mode: round.mode,
      place: round.course,
      picture: pictureUrl(world, 'courses', round.course),
      score: toPar(round, player),
      line: `${sum(player.strokes)}`,
    }
  }
  if (match.game_id === LOL) {
    const game = playStrategy(world, match)
    const player = game.players.find(isMe(userId)) ?? game.players[0]
    if (!player) throw new Error('Nobody played')
    const { kills, deaths, assists, team } = player
    return {
      mode: game.mode,
      place: player.hero,
      picture: pictureUrl(world, 'events', `map-${game.mode}`),
      face: pictureUrl(world, 'hero-faces', player.hero),
      isWon: game.winner === team,
      score: `${teamSum(game, team, 'kills')} : ${teamSum(game, team ? 0 : 1, 'kills')}`,
      kills,
      line: `${kills} / ${deaths} / ${assists}`,
    }
  }
  const game = playShooter(world, match)
  const player = game.players.find(isMe(userId)) ?? game.players[0]
  if (!player) throw new Error('Nobody played')
  const { kills, deaths, assists } = tally(game, player)
  const rounds = result(game)
  const [won, lost] = player.team ? [rounds[1], rounds[0]] : rounds
  return {
    mode: game.mode,
    place: game.map,
    picture: pictureUrl(world, 'events', `map-${game.map}`),
    face: pictureUrl(world, 'hero-faces', player.hero),
    hero: player.hero,
    isWon: won > lost,
    score: `${won} : ${lost}`,
    kills,
    line: `${kills} / ${deaths} / ${assists}`,
  }
}

/** "W 13 : 9": not everyone can tell the result by its colour. */
export const resultOf = ({ isWon, score }: Outcome) => (isWon === undefined ? score : `${isWon ? 'W' : 'L'} ${score}`)

export const colorOf = ({ isWon }: Outcome) => (isWon === undefined ? '#27474E' : isWon ? '#1F6F5C' : '#7A2E3B')

/** Ratings of Counter-Strike after each match, from the oldest on. */
export function ratingsOf(world: World, matches: Match[], userId: string) {
  const ratings = new Map<string, number>()
  let rating = 9_400
  for (const match of matches.toReversed()) {
    const { mode, isWon, kills = 0 } = outcomeOf(world, match, userId)
    if (mode === 'Premier') rating = Math.max(1_000, rating + (isWon ? 280 : -210) + kills * 3)
    ratings.set(match.id, rating)
  }
  return ratings
}
