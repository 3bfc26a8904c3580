import type { GroupMemberRecord, PlaySessionMatchRecord, PlaySessionRecord } from 'app/api/records/groups'
import { absentOr, date, firstFit, listOf, number, orNull, plainModel, record, text } from '../helpers/plain-model'
import { matchesThatFit, matchFields } from '../user-stats-store/match-records'

type Match<Field extends string> = Extract<PlaySessionMatchRecord, Record<Field, unknown>>

/** Statistics are those of the whole group. */
const sessionMatchFields = {
  ...matchFields,
  mapName: text,
  mvpUserId: text,
  mvpProfilePicUrl: text,
  mvpUsername: text,
}

const readValorantMatch = record<Match<'roundsWon'>>({
  ...sessionMatchFields,
  matchId: text,
  score: number,
  roundsWon: number,
  roundsLost: number,
  actName: orNull(text, ''),
  mvpScore: number,
})

const readLolMatch = record<Match<'teamKills'>>({
  ...sessionMatchFields,
  matchId: firstFit<string | number>(number, text),
  rankIconUrl: text,
  goldEarned: absentOr(number, 0),
  teamKills: number,
  enemyTeamKills: number,
  mvpKDA: number,
  creepScore: number,
  killParticipation: number,
})

const PlaySessionMatchModel = plainModel(
  'PlaySessionMatch',
  firstFit<PlaySessionMatchRecord>(readValorantMatch, readLolMatch),
)

/** A time in which members played one game together. */
export const GroupPlaySessionModel = plainModel(
  'GroupPlaySession',
  record<PlaySessionRecord>({
    game_id: text,
    gameName: text,
    users: listOf(record<GroupMemberRecord>({ user_id: text, username: text, profilePicUrl: text })),
    timestamp: orNull(date, null),
    endTimestamp: number,
    userMatches: matchesThatFit(PlaySessionMatchModel),
  }),
)
