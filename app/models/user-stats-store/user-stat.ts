import type { LolStatsRecord, ValorantStatsRecord } from 'app/api/records/match-stats'
import type { NoStatsRecord } from 'app/api/records/server-driven-ui'
import { firstFit, mapOf, number, oneOf, orNull, plainModel, record, text } from '../helpers/plain-model'
import { NoStatsModel } from '../server-driven-ui/stats-card'

const gameStats = {
  gamerName: text,
  backgroundImgUrl: text,
  avgKills: number,
  avgDeaths: number,
  avgAssists: number,
  pictureNames: mapOf(text),
}
const picture = (value: unknown = null) => orNull(text)(value) as string | null

export const ValorantStatsModel = plainModel(
  'ValorantStatsModel',
  record<ValorantStatsRecord>({
    ...gameStats,
    game_id: (value = 'valorant-id') => oneOf('valorant-id')(value),
    playerCardImgUrl: picture,
    rankImgUrl: picture,
    avgScore: number,
    avgEcon: number,
    ultsPerGame: number,
    firstBloodCount: number,
    aceCount: number,
  }),
)

export const LolStatsModel = plainModel(
  'LolStatsModel',
  record<LolStatsRecord>({
    ...gameStats,
    game_id: (value = 'league-of-legends-id') => oneOf('league-of-legends-id')(value),
    rankImgUrl: picture,
    character1ImgUrl: picture,
    character2ImgUrl: picture,
    character3ImgUrl: picture,
    avgCreep: number,
    totalTowerKills: number,
    totalFirstBloods: number,
    avgWardScore: number,
    totalPentaKills: number,
  }),
)

/** A record that lacks a figure counts as a game without statistics. */
export const UserStatModel = plainModel(
  'UserStat',
  firstFit<ValorantStatsRecord | LolStatsRecord | NoStatsRecord>(
    ValorantStatsModel.read,
    LolStatsModel.read,
    NoStatsModel.read,
  ),
)
