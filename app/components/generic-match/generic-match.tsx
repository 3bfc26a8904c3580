import type { LolMatchRecord, UserMatchRecord, ValorantMatchRecord } from 'app/api/records/match-stats'
import { MatchCell } from './match-cell'

interface Props {
  item: UserMatchRecord
  /** Used when the match itself has none. */
  gameId?: string
}

/** One match of a match history. Games without a cell of their own show nothing. */
export const GenericMatch = ({ item, gameId }: Props) => {
  const game = gameId || item.game_id
  if (game === 'valorant-id') return <ValorantMatch item={item as ValorantMatchRecord} />
  if (game === 'league-of-legends-id') return <LolMatch item={item as LolMatchRecord} />
  return null
}

export const ValorantMatch = ({ item }: { item: ValorantMatchRecord }) => (
  <MatchCell match={item} figure={['SCORE', item.score]} result={`${item.roundsWon}-${item.roundsLost}`} />
)

export const LolMatch = ({ item }: { item: LolMatchRecord }) => (
  <MatchCell match={item} figure={['GOLD', item.goldEarned]} result={`${item.teamKills}-${item.enemyTeamKills}`} />
)
