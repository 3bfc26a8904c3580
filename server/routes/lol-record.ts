import type { LolMatchRecord, LolPlayerRecord, LolScoreboardRecord, TeamColor } from 'app/api/records/match-stats'
import type { Context } from 'hono'
import { namePictures, pictureUrl } from '../pictures/picture-url'
import type { Match } from '../world/matches/matches'
import { itemName, rankName } from '../world/matches/names'
import { playStrategy, type StrategyPlayer, teamSum } from '../world/matches/strategy'
import type { World } from '../world/world'
import type { AppEnv } from './create-router'
import { identityOf } from './match-player'

const colors = ['blue', 'red'] as const satisfies TeamColor[]
const kda = ({ kills, deaths, assists }: Pick<StrategyPlayer, 'kills' | 'deaths' | 'assists'>) =>
  `${kills}/${deaths}/${assists}`

export function lolMatch(world: World, match: Match, userId: string): LolMatchRecord {
  const game = playStrategy(world, match)
  const player = game.players.find(({ person }) => person === userId) as StrategyPlayer
  return {
    matchId: Number(match.id) || match.id,
    game_id: match.game_id,
    gameMode: game.mode,
    rankIconUrl: pictureUrl(world, 'badges', 'rank-lol'),
    characterImgUrl: pictureUrl(world, 'hero-faces', player.hero),
    mapImgUrl: pictureUrl(world, 'events', `map-${game.mode}`),
    timestamp: match.playedAt,
    matchDuration: `${Math.round(game.duration / 60_000)}m`,
    kills: player.kills,
    deaths: player.deaths,
    assists: player.assists,
    goldEarned: player.gold,
    teamKills: teamSum(game, player.team, 'kills'),
    enemyTeamKills: teamSum(game, player.team ? 0 : 1, 'kills'),
    win: game.winner === player.team,
    ranked: game.mode.startsWith('Ranked'),
    pictureNames: namePictures(world, [
      ['badges', 'rank-lol', rankName('rank-lol')],
      ['hero-faces', player.hero],
    ]),
  }
}

export function lolScoreboard(c: Context<AppEnv>, match: Match, userId: string): LolScoreboardRecord {
  const { world } = c.var
  const game = playStrategy(world, match)
  const gear = (id: string) => pictureUrl(world, 'gear', id)
  const players = game.players.map((player): LolPlayerRecord => {
    const { picture, gameName, ...identity } = identityOf(c, player, userId)
    const won = player.team === game.winner
    return {
      puuid: player.puuid,
      ...identity,
      userProfilePic: picture,
      gameName,
      subheader: player.hero,
      playerCard: {
        subheader: player.hero,
        won,
        characterImgUrl: pictureUrl(world, 'heroes', player.hero),
        dragonSoulImgUrl: won ? gear('soul') : null,
        chosenElementImgUrl: won ? gear('element') : null,
        spell1ImgUrl: gear('blink'),
        spell2ImgUrl: gear(`spell-${player.hero}`),
        keystoneRuneImgUrl: gear(`rune-${player.hero}`),
        minions: player.minions,
        gold: player.gold,
        highlights: [
          { imgUrl: gear('kills'), value: player.kills },
          { imgUrl: gear('helped'), value: player.assists },
          { imgUrl: gear('level'), value: player.level },
        ],
      },
      scoreboard: {
        teamColor: colors[player.team],
        champLevel: player.level,
        username: gameName,
        items: player.items.map((item) => item && gear(item)),
        kda: kda(player),
      },
    }
  })
  const section = (team: 0 | 1) => ({
    teamColor: colors[team],
    gold: teamSum(game, team, 'gold'),
    teamKda: kda({
      kills: teamSum(game, team, 'kills'),
      deaths: teamSum(game, team, 'deaths'),
      assists: teamSum(game, team, 'assists'),
    }),
  })
  return {
    players,
    scoreboardColumns: [],
    scoreboardSectionHeaders: [section(0), section(1)],
    matchInfo: { gameMode: game.mode, timestamp: match.playedAt },
    pictureNames: namePictures(world, [
      ...game.players.flatMap(({ hero, items }) => [
        ['heroes', hero] as const,
        ['gear', `spell-${hero}`, `${hero}’s spell`] as const,
        ['gear', `rune-${hero}`, `${hero}’s rune`] as const,
        ...items.flatMap((item) => (item ? [['gear', item, itemName(item)] as const] : [])),
      ]),
      ['gear', 'soul', 'Dragon soul'],
      ['gear', 'element', 'Element of the map'],
      ['gear', 'blink', 'Blink'],
      ['gear', 'kills'],
      ['gear', 'helped', 'assists'],
      ['gear', 'level'],
    ]),
  }
}
