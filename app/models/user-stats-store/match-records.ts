import type {
  ActRecord,
  HighlightRecord,
  LolMatchRecord,
  LolPlayerRecord,
  LolScoreboardRecord,
  ScoreboardColumn,
  TimelineEvent,
  TimelineRound,
  UserMatchRecord,
  ValorantMatchHistoryRecord,
  ValorantMatchRecord,
  ValorantPlayerRecord,
  ValorantScoreboardRecord,
  ValorantSummaryRecord,
  ValorantTimelineRecord,
} from 'app/api/records/match-stats'
import { onlyValid } from '../helpers/lists'
import {
  absentOr,
  boolean,
  date,
  firstFit,
  listOf,
  mapOf,
  number,
  oneOf,
  orNull,
  plainModel,
  type Read,
  record,
  text,
  Unreadable,
} from '../helpers/plain-model'

const textOrNull = orNull(text, null)
const timestamp = orNull(date, null)

/** Fields of every match, including those in groups' play sessions. */
export const matchFields = {
  gameMode: text,
  mapImgUrl: text,
  kills: number,
  deaths: number,
  assists: number,
  win: boolean,
  ranked: boolean,
  timestamp,
  game_id: textOrNull,
  matchDuration: text,
  pictureNames: mapOf(text),
}

export const ValorantMatchModel = plainModel(
  'ValorantMatchModel',
  record<ValorantMatchRecord>({
    ...matchFields,
    matchId: text,
    rankIconUrl: text,
    rankChangeIconUrl: textOrNull,
    characterImgUrl: text,
    score: number,
    roundsWon: number,
    roundsLost: number,
    actName: orNull(text, ''),
  }),
)

export const LolMatchModel = plainModel(
  'LolMatchModel',
  record<LolMatchRecord>({
    ...matchFields,
    matchId: firstFit<string | number>(number, text),
    rankIconUrl: text,
    characterImgUrl: orNull(text, ''),
    goldEarned: absentOr(number, 0),
    teamKills: number,
    enemyTeamKills: number,
  }),
)

export const UserMatchModel = plainModel(
  'UserMatch',
  firstFit<UserMatchRecord>(ValorantMatchModel.read, LolMatchModel.read),
)

/** One bad match must not cost the whole history. */
export const matchesThatFit =
  <T>(model: Parameters<typeof onlyValid>[0] & { read: Read<T> }): Read<T[]> =>
  (value = []) => {
    if (!Array.isArray(value)) throw new Unreadable()
    return onlyValid(model, value).map(model.read)
  }

export const ValorantActModel = plainModel('ValorantActModel', record<ActRecord>({ actName: text, actNameShort: text }))

export const ValorantMatchHistoryModel = plainModel(
  'ValorantMatchHistoryModel',
  record<ValorantMatchHistoryRecord>({
    history: matchesThatFit(ValorantMatchModel),
    filters: absentOr(record({ gameModes: listOf(text), actNames: listOf(ValorantActModel.read) })),
  }),
)

export const LolMatchHistoryModel = plainModel('LolMatchHistory', matchesThatFit(LolMatchModel))

export const ValorantMatchHistorySummaryModel = plainModel(
  'ValorantMatchHistorySummaryModel',
  record<ValorantSummaryRecord>({
    topAgent: absentOr(record({ characterName: text, characterImgUrl: text, gameplayMillis: number })),
    damageAccuracy: absentOr(
      record({
        damageDummyImgUrl: text,
        headshotCount: number,
        bodyshotCount: number,
        legshotCount: number,
        matchCount: number,
      }),
    ),
    topGameMode: absentOr(record({ gameModeImgUrl: text, gameMode: text, gameplayMillis: number })),
  }),
)

const readHighlight = record<HighlightRecord>({ imgUrl: text, value: firstFit<string | number>(number, text) })

const readColumn = record<ScoreboardColumn>({ header: text, field: text, subField: absentOr(text) })

const readValorantPlayer = record<ValorantPlayerRecord>({
  puuid: text,
  user_id: textOrNull,
  username: textOrNull,
  profilePicUrl: textOrNull,
  gameName: text,
  subheader: textOrNull,
  playerCard: record<ValorantPlayerRecord['playerCard']>({
    subheader: textOrNull,
    win: boolean,
    characterImgUrl: text,
    primaryGunImgUrl: textOrNull,
    secondaryGunImgUrl: textOrNull,
    castsPerRound: listOf(record({ imgUrl: text, value: number })),
    highlights: listOf(readHighlight),
  }),
  scoreboard: record<ValorantPlayerRecord['scoreboard']>({
    usersTeam: boolean,
    gameName: text,
    characterName: orNull(text, ''),
    avgScore: number,
    kda: text,
    econ: number,
    plant: number,
    defuse: number,
  }),
})

export const ValorantScoreboardModel = plainModel(
  'ValorantScoreboard',
  record<ValorantScoreboardRecord>({
    players: listOf(readValorantPlayer),
    scoreboardColumns: listOf(readColumn),
    matchInfo: absentOr(record({ gameModeName: text, mapName: text, timestamp })),
    pictureNames: mapOf(text),
  }),
)

const readLolPlayer = record<LolPlayerRecord>({
  puuid: text,
  username: textOrNull,
  user_id: textOrNull,
  userProfilePic: textOrNull,
  gameName: text,
  subheader: textOrNull,
  playerCard: record<LolPlayerRecord['playerCard']>({
    subheader: textOrNull,
    won: boolean,
    characterImgUrl: orNull(text, ''),
    dragonSoulImgUrl: textOrNull,
    chosenElementImgUrl: textOrNull,
    spell1ImgUrl: textOrNull,
    spell2ImgUrl: textOrNull,
    keystoneRuneImgUrl: textOrNull,
    minions: number,
    gold: number,
    highlights: listOf(readHighlight),
  }),
  scoreboard: record<LolPlayerRecord['scoreboard']>({
    teamColor: oneOf('blue', 'red'),
    champLevel: number,
    username: text,
    items: listOf(textOrNull),
    kda: text,
  }),
})

export const LolScoreboardModel = plainModel(
  'LolScoreboard',
  record<LolScoreboardRecord>({
    players: listOf(readLolPlayer),
    scoreboardColumns: listOf(readColumn),
    scoreboardSectionHeaders: listOf(record({ teamColor: text, gold: number, teamKda: text })),
    matchInfo: absentOr(record({ gameMode: text, timestamp })),
    pictureNames: mapOf(text),
  }),
)

const readEvent = record<TimelineEvent>({
  usersTeam: boolean,
  timeSinceRoundStartMillis: number,
  characterImgUrl: text,
  gameName: text,
  gunIconUrl: textOrNull,
  damage: number,
  headshots: number,
  bodyshots: number,
  legshots: number,
  damageDummyImgUrl: textOrNull,
  victimGameName: text,
  victimCharacterImgUrl: text,
  victimUsersTeam: boolean,
})

export const ValorantTimelineResponseModel = plainModel(
  'ValorantTimelineResponse',
  record<ValorantTimelineRecord>({
    timeline: listOf(
      record<TimelineRound>({
        roundNum: number,
        roundOutcomeIconUrl: text,
        roundOutcomeText: text,
        playerTeamAvgLoadout: number,
        otherTeamAvgLoadout: number,
        eventLog: listOf(readEvent),
      }),
    ),
    matchInfo: absentOr(record({ gameModeName: text, mapName: text, mapImgUrl: text, timestamp })),
    pictureNames: mapOf(text),
  }),
)
