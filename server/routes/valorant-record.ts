import type {
  TimelineEvent,
  TimelineRound,
  ValorantMatchRecord,
  ValorantPlayerRecord,
  ValorantScoreboardRecord,
  ValorantSummaryRecord,
  ValorantTimelineRecord,
} from 'app/api/records/match-stats'
import type { Context } from 'hono'
import { dice } from '../pictures/dice'
import { namePictures, pictureUrl } from '../pictures/picture-url'
import type { Match } from '../world/matches/matches'
import { rankName } from '../world/matches/names'
import {
  type Kill,
  playShooter,
  type Round,
  result,
  type ShooterMatch,
  tally,
  weaponsOf,
} from '../world/matches/shooter'
import type { Player } from '../world/matches/teams'
import type { World } from '../world/world'
import type { AppEnv } from './create-router'
import { identityOf } from './match-player'

const DAY = 86_400_000
const ACT_DAYS = 45

/** Seasons of 45 days, three to an episode. */
export function actOf({ playedAt }: Match) {
  const number = Math.floor(playedAt / DAY / ACT_DAYS) - 430
  const [episode, act] = [Math.floor(number / 3) + 1, (number % 3) + 1]
  return { actName: `Episode ${episode}: Act ${act}`, actNameShort: `E${episode}A${act}` }
}

const minutes = (millis: number) => `${Math.round(millis / 60_000)}m`
const face = (world: World, { hero }: Player) => pictureUrl(world, 'hero-faces', hero)
const find = ({ players }: ShooterMatch, userId: string) => players.find(({ person }) => person === userId) as Player
const kda = ({ kills, deaths, assists }: ReturnType<typeof tally>) => `${kills}/${deaths}/${assists}`

export function valorantMatch(world: World, match: Match, userId: string): ValorantMatchRecord {
  const game = playShooter(world, match)
  const player = find(game, userId)
  const { kills, deaths, assists, score } = tally(game, player)
  const won = result(game)
  const [roundsWon, roundsLost] = player.team ? [won[1], won[0]] : won
  const badge = `rank-${actOf(match).actNameShort}`
  return {
    matchId: match.id,
    game_id: match.game_id,
    gameMode: game.mode,
    rankIconUrl: pictureUrl(world, 'badges', badge),
    characterImgUrl: face(world, player),
    mapImgUrl: pictureUrl(world, 'events', `map-${game.map}`),
    kills,
    deaths,
    assists,
    score,
    roundsWon,
    roundsLost,
    win: roundsWon > roundsLost,
    ranked: game.ranked,
    timestamp: match.playedAt,
    matchDuration: minutes(game.duration),
    actName: actOf(match).actName,
    pictureNames: namePictures(world, [
      ['badges', badge, rankName(badge)],
      ['hero-faces', player.hero],
    ]),
  }
}

/** The name with the longest total duration. */
function top(games: { name: string; duration: number }[]) {
  const sums = new Map<string, number>()
  for (const { name, duration } of games) sums.set(name, (sums.get(name) ?? 0) + duration)
  return [...sums].sort(([, a], [, b]) => b - a)[0]
}

export function valorantSummary(world: World, matches: Match[], userId: string): ValorantSummaryRecord {
  const games = matches.map((match) => playShooter(world, match))
  const agent = top(games.map((game) => ({ name: find(game, userId).hero, duration: game.duration })))
  const mode = top(games.map(({ mode: name, duration }) => ({ name, duration })))
  if (!agent || !mode) return {}
  const recent = games.slice(0, 20).map((game) => tally(game, find(game, userId)))
  const hits = (part: 'head' | 'body' | 'legs') => recent.reduce((sum, one) => sum + one[part], 0)
  return {
    topAgent: {
      characterName: agent[0],
      characterImgUrl: pictureUrl(world, 'hero-faces', agent[0]),
      gameplayMillis: agent[1],
    },
    damageAccuracy: {
      damageDummyImgUrl: pictureUrl(world, 'bodies', 'body'),
      headshotCount: hits('head'),
      bodyshotCount: hits('body'),
      legshotCount: hits('legs'),
      matchCount: recent.length,
    },
    topGameMode: {
      gameModeImgUrl: pictureUrl(world, 'signs', mode[0] === 'Spike Rush' ? 'flash' : 'swordCross'),
      gameMode: mode[0],
      gameplayMillis: mode[1],
    },
  }
}

const columns = [
  { header: 'Player', field: 'gameName', subField: 'characterName' },
  { header: 'ACS', field: 'avgScore' },
  { header: 'K/D/A', field: 'kda' },
  { header: 'Econ', field: 'econ' },
  { header: 'Plants', field: 'plant' },
  { header: 'Defuses', field: 'defuse' },
]

const armsOf = (player: Player) => Object.values(weaponsOf(player)).map((weapon) => ['weapons', weapon] as const)

/** By the signs that stand for them. */
const abilities = { bat: 'Flight', fire: 'Wall of fire', star: 'Flash', snowflake: 'Slow' }

export function valorantScoreboard(c: Context<AppEnv>, match: Match, userId: string): ValorantScoreboardRecord {
  const { world } = c.var
  const game = playShooter(world, match)
  const { team } = find(game, userId)
  const players = game.players
    .map((player) => ({ player, sums: tally(game, player) }))
    .sort((a, b) => b.sums.score - a.sums.score)
    .map(({ player, sums }, place): ValorantPlayerRecord => {
      const { user_id, username, picture, gameName } = identityOf(c, player, userId)
      const { primary, secondary } = weaponsOf(player)
      const { between } = dice(`abilities of ${player.puuid}`)
      const subheader = place ? player.hero : `${player.hero}, match MVP`
      const won = result(game)
      return {
        puuid: player.puuid,
        user_id,
        username,
        profilePicUrl: picture,
        gameName,
        subheader,
        playerCard: {
          subheader,
          win: won[player.team] > won[player.team ? 0 : 1],
          characterImgUrl: pictureUrl(world, 'heroes', player.hero),
          primaryGunImgUrl: pictureUrl(world, 'weapons', primary),
          secondaryGunImgUrl: pictureUrl(world, 'weapons', secondary),
          castsPerRound: Object.keys(abilities).map((sign) => ({
            imgUrl: pictureUrl(world, 'signs', sign),
            value: Math.round(between(0, 200)) / 100,
          })),
          highlights: [
            { imgUrl: pictureUrl(world, 'gear', 'aces'), value: sums.aces },
            { imgUrl: pictureUrl(world, 'gear', 'first bloods'), value: sums.firstBloods },
            { imgUrl: pictureUrl(world, 'gear', 'headshots'), value: sums.head },
          ],
        },
        scoreboard: {
          usersTeam: player.team === team,
          gameName,
          characterName: player.hero,
          avgScore: sums.score / game.rounds.length,
          kda: kda(sums),
          econ: sums.econ,
          plant: sums.plants,
          defuse: sums.defuses,
        },
      }
    })
  const matchInfo = { gameModeName: game.mode, mapName: game.map, timestamp: match.playedAt }
  const pictureNames = namePictures(world, [
    ...game.players.map(({ hero }) => ['heroes', hero] as const),
    ...game.players.flatMap(armsOf),
    ...Object.entries(abilities).map(([sign, name]) => ['signs', sign, name] as const),
    ...['aces', 'first bloods', 'headshots'].map((highlight) => ['gear', highlight] as const),
  ])
  return { players, scoreboardColumns: columns, matchInfo, pictureNames }
}

const endings = {
  eliminated: ['skull', 'Eliminated'],
  detonated: ['fire', 'Spike detonated'],
  defused: ['anchor', 'Spike defused'],
  time: ['snowflake', 'Time ran out'],
} as const

export function valorantTimeline(c: Context<AppEnv>, match: Match, userId: string): ValorantTimelineRecord {
  const { world } = c.var
  const game = playShooter(world, match)
  const { team } = find(game, userId)
  const names = new Map(game.players.map((player) => [player, identityOf(c, player, userId).gameName]))
  const event = ({ at, by, victim, weapon, ...hits }: Kill): TimelineEvent => ({
    usersTeam: by.team === team,
    timeSinceRoundStartMillis: at,
    characterImgUrl: face(world, by),
    gameName: names.get(by) ?? '',
    gunIconUrl: pictureUrl(world, 'weapons', weapon),
    damage: hits.damage,
    headshots: hits.head,
    bodyshots: hits.body,
    legshots: hits.legs,
    damageDummyImgUrl: pictureUrl(world, 'bodies', 'body'),
    victimGameName: names.get(victim) ?? '',
    victimCharacterImgUrl: face(world, victim),
    victimUsersTeam: victim.team === team,
  })
  const round = ({ ending, winner, loadouts, kills }: Round, roundNum: number): TimelineRound => {
    const [sign, text] = endings[ending]
    return {
      roundNum,
      roundOutcomeIconUrl: pictureUrl(world, 'signs', sign),
      roundOutcomeText: `${winner === team ? 'Won' : 'Lost'}: ${text}`,
      playerTeamAvgLoadout: Math.round(loadouts[team]),
      otherTeamAvgLoadout: Math.round(loadouts[team ? 0 : 1]),
      eventLog: kills.map(event),
    }
  }
  const mapImgUrl = pictureUrl(world, 'events', `map-${game.map}`)
  const matchInfo = { gameModeName: game.mode, mapName: game.map, mapImgUrl, timestamp: match.playedAt }
  const pictureNames = namePictures(world, [
    ...game.players.map(({ hero }) => ['hero-faces', hero] as const),
    ...game.players.flatMap(armsOf),
  ])
  return { timeline: game.rounds.map(round), matchInfo, pictureNames }
}
