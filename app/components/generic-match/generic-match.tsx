import {
  isMatchGame,
  type LolMatchRecord,
  type MatchGame,
  type UserMatchRecord,
  type ValorantMatchRecord,
} from 'app/api/records/match-stats'
import { translate } from 'app/i18n/translate'
import type { ReactElement } from 'react'
import { MatchCell } from './match-cell'

const cells: Record<MatchGame, (match: UserMatchRecord) => ReactElement> = {
  'valorant-id': (match) => <ValorantMatch item={match as ValorantMatchRecord} />,
  'league-of-legends-id': (match) => <LolMatch item={match as LolMatchRecord} />,
}

interface Props {
  item: UserMatchRecord
  /** Overrides the match's own `game_id`. */
  gameId?: string
}

/** One match of a match history. Games without a cell of their own show nothing. */
export const GenericMatch = ({ item, gameId }: Props) => {
  const game = gameId || item.game_id
  return isMatchGame(game) ? cells[game](item) : null
}

export const ValorantMatch = ({ item }: { item: ValorantMatchRecord }) => (
  <MatchCell
    match={item}
    figure={[translate('matchDetails.score'), item.score]}
    result={`${item.roundsWon}-${item.roundsLost}`}
  />
)

export const LolMatch = ({ item }: { item: LolMatchRecord }) => (
  <MatchCell
    match={item}
    figure={[translate('matchDetails.gold'), item.goldEarned]}
    result={`${item.teamKills}-${item.enemyTeamKills}`}
  />
)
