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
  const valorant = userStatsStore.shownFor('valorantMatchScoreboard', userId, matchId)
  const lol = userStatsStore.shownFor('lolMatchScoreboard', userId, matchId)
  const rounds = userStatsStore.shownFor('valorantMatchTimeline', userId, matchId)
  return {
    ...shared,
    userId,
    matchId,
    valorant,
    lol,
    rounds,
    pictureNames: { ...valorant?.pictureNames, ...lol?.pictureNames, ...rounds?.pictureNames },
  }
}
