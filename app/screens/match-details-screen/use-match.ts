import { useStores } from 'app/models/root-store/root-store-context'
import { use } from 'react'
import { MatchDetailsTabContext } from './match-details-tab-context'

interface Player {
  user_id?: string | null
  puuid: string
}

export const isPlayer = ({ user_id, puuid }: Player, id: string) => user_id === id || puuid === id

/** The open match, as far as it has loaded; read it in an `observer`. */
export function useMatch() {
  const { userStatsStore } = useStores()
  const { userId, matchId, ...shared } = use(MatchDetailsTabContext)
  return {
    ...shared,
    userId,
    matchId,
    valorant: userStatsStore.shownFor('valorantMatchScoreboard', userId, matchId),
    lol: userStatsStore.shownFor('lolMatchScoreboard', userId, matchId),
    rounds: userStatsStore.shownFor('valorantMatchTimeline', userId, matchId),
  }
}
