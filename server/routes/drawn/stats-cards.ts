import type { LolStatsRecord, ValorantStatsRecord } from 'app/api/records/match-stats'
import type { NoStatsRecord, StatsCardRecord } from 'app/api/records/server-driven-ui'
import { darkened, namePictures, pictureUrl } from '../../pictures/picture-url'
import { games } from '../../world/games'
import { COUNTER_STRIKE, GOLF, LOL, type Match, matchesOf, VALORANT } from '../../world/matches/matches'
import { rankName } from '../../world/matches/names'
import { playShooter, tally } from '../../world/matches/shooter'
import { playStrategy, teamSum } from '../../world/matches/strategy'
import { people } from '../../world/people'
import { gamesPlayedBy } from '../../world/user-games'
import type { World } from '../../world/world'
import { golfHighlights } from '../golf-record'
import { outcomeOf, ratingsOf } from './outcome'

const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / (values.length || 1)
const sum = (values: number[]) => values.reduce((total, value) => total + value, 0)

/** Names by how often they occur, most frequent first. */
function favourites(names: string[]) {
  const counts = new Map<string, number>()
  for (const name of names) counts.set(name, (counts.get(name) ?? 0) + 1)
  return [...counts].sort(([, a], [, b]) => b - a).map(([name]) => name)
}

const shooterSums = (world: World, matches: Match[], userId: string) =>
  matches.flatMap((match) => {
    const game = playShooter(world, match)
    const player = game.players.find(({ person }) => person === userId)
    return player ? { ...tally(game, player), hero: player.hero, rounds: game.rounds.length } : []
  })

export function valorantStats(world: World, userId: string, gamerName: string): ValorantStatsRecord {
  const all = shooterSums(world, matchesOf(world, userId, VALORANT), userId)
  const [hero = 'Ember'] = favourites(all.map((one) => one.hero))
  return {
    game_id: VALORANT,
    gamerName,
    backgroundImgUrl: darkened(pictureUrl(world, 'banners', VALORANT)),
    playerCardImgUrl: pictureUrl(world, 'heroes', hero),
    rankImgUrl: pictureUrl(world, 'badges', 'rank-valorant'),
    pictureNames: namePictures(world, [
      ['badges', 'rank-valorant', rankName('rank-valorant')],
      ['heroes', hero],
    ]),
    avgKills: mean(all.map(({ kills }) => kills)),
    avgDeaths: mean(all.map(({ deaths }) => deaths)),
    avgAssists: mean(all.map(({ assists }) => assists)),
    avgScore: mean(all.map(({ score, rounds }) => score / rounds)),
    avgEcon: mean(all.map(({ econ }) => econ)),
    ultsPerGame: mean(all.map(({ rounds }) => rounds / 6)),
    firstBloodCount: sum(all.map(({ firstBloods }) => firstBloods)),
    aceCount: sum(all.map(({ aces }) => aces)),
  }
}

export function lolStats(world: World, userId: string, gamerName: string): LolStatsRecord & Record<string, unknown> {
  const all = matchesOf(world, userId, LOL).flatMap((match) => {
    const game = playStrategy(world, match)
    const player = game.players.find(({ person }) => person === userId)
    return player ? { ...player, teamKills: teamSum(game, player.team, 'kills') } : []
  })
  const heroes = favourites(all.map(({ hero }) => hero))
  const picture = (at: number) => (heroes[at] ? pictureUrl(world, 'heroes', heroes[at]) : null)
  return {
    game_id: LOL,
    gamerName,
    backgroundImgUrl: darkened(pictureUrl(world, 'banners', LOL)),
    rankImgUrl: pictureUrl(world, 'badges', 'rank-lol'),
    character1ImgUrl: picture(0),
    character2ImgUrl: picture(1),
    character3ImgUrl: picture(2),
    pictureNames: namePictures(world, [
      ['badges', 'rank-lol', rankName('rank-lol')],
      ...heroes.map((hero) => ['heroes', hero] as const),
    ]),
    avgKills: mean(all.map(({ kills }) => kills)),
    avgDeaths: mean(all.map(({ deaths }) => deaths)),
    avgAssists: mean(all.map(({ assists }) => assists)),
    avgCreep: mean(all.map(({ minions }) => minions)),
    totalTowerKills: sum(all.map(({ teamKills }) => Math.floor(teamKills / 12))),
    totalFirstBloods: Math.floor(all.length / 7),
    avgWardScore: mean(all.map(({ level }) => level * 1.6)),
    totalPentaKills: all.filter(({ kills }) => kills > 16).length,
  }
}

const cardTitle = (world: World, gameId: string, text: string): StatsCardRecord['title'] => ({
  text,
  numberOfLines: 1,
  leftImage: {
    imageUrl: pictureUrl(world, 'game-icons', gameId),
    accessibilityLabel: games(world).find(({ id }) => id === gameId)?.name,
    style: { borderRadius: 6 },
  },
})

function counterStrikeCard(world: World, userId: string, gamerName: string): StatsCardRecord {
  const matches = matchesOf(world, userId, COUNTER_STRIKE)
  const all = shooterSums(world, matches, userId)
  const kills = sum(all.map((one) => one.kills))
  const won = matches.filter((match) => outcomeOf(world, match, userId).isWon).length
  const share = (part: number, whole: number) => `${Math.round((100 * part) / (whole || 1))}%`
  const figures = {
    'K / D': (kills / (sum(all.map(({ deaths }) => deaths)) || 1)).toFixed(2),
    WINS: share(won, matches.length),
    'AVG. DAMAGE': String(Math.round(mean(all.map(({ damage, rounds }) => damage / rounds)))),
    HEADSHOTS: share(sum(all.map(({ head }) => head)), sum(all.map(({ head, body, legs }) => head + body + legs))),
    MATCHES: String(matches.length),
  }
  const heroes = favourites(all.map(({ hero }) => hero)).slice(0, 4)
  const [latest = 0] = [...ratingsOf(world, matches, userId).values()].slice(-1)
  return {
    type: 'stat-card',
    game_id: COUNTER_STRIKE,
    backgroundImageUrl: darkened(pictureUrl(world, 'banners', COUNTER_STRIKE)),
    title: cardTitle(world, COUNTER_STRIKE, gamerName),
    characterImageUrls: heroes.map((hero) => pictureUrl(world, 'heroes', hero)),
    pictureNames: namePictures(
      world,
      heroes.map((hero) => ['heroes', hero]),
    ),
    stats: Object.entries(figures).map(([label, value]) => ({ stat: { text: value }, label: { text: label } })),
    rightComponent: { type: 'tolva-cs2-premier-rating-banner', rating: latest },
  }
}

const golfCard = (world: World, userId: string, gamerName: string): StatsCardRecord => ({
  type: 'stat-card',
  game_id: GOLF,
  backgroundImageUrl: darkened(pictureUrl(world, 'courses', GOLF)),
  title: cardTitle(world, GOLF, gamerName),
  stats: golfHighlights(world, matchesOf(world, userId, GOLF), userId)?.map(({ titleText, statText }) => ({
    stat: { text: statText },
    label: { text: titleText?.toUpperCase() },
  })),
  rank: null,
})

/** The games that the user has connected, and others that they have played. */
export function gamesWithStats(world: World, userId: string) {
  const connected = gamesPlayedBy(world, userId)
  const gamer_tag = people(world).get(userId)?.username ?? ''
  const others = games(world).filter(({ id }) => !connected.some((one) => one.id === id))
  return [
    ...connected,
    ...others.filter(({ id }) => matchesOf(world, userId, id).length).map(({ id }) => ({ id, gamer_tag })),
  ]
}

/** Cards of games whose layout comes from the server, and of games without statistics yet. */
export function statsCards(world: World, userId: string): (StatsCardRecord | NoStatsRecord)[] {
  return gamesWithStats(world, userId)
    .filter(({ id }) => (id !== VALORANT && id !== LOL) || !matchesOf(world, userId, id).length)
    .sort((a, b) => matchesOf(world, userId, b.id).length - matchesOf(world, userId, a.id).length)
    .map(({ id, gamer_tag }) => {
      const hasPlayed = matchesOf(world, userId, id).length > 0
      if (hasPlayed && id === COUNTER_STRIKE) return counterStrikeCard(world, userId, gamer_tag)
      if (hasPlayed && id === GOLF) return golfCard(world, userId, gamer_tag)
      const gameName = games(world).find((game) => game.id === id)?.name ?? ''
      const message = 'Statistics show here after the next match.'
      return { type: 'no-stats', gameName, message, backgroundImgUrl: darkened(pictureUrl(world, 'banners', id)) }
    })
}
