import type { GolfRoundStats } from 'app/api/records/golf'
import type { PGAScoreboard } from 'app/models/user-stats-store/golf-records'
import { createContext } from 'react'

/** What the screen shares with its tabs. */
export const RoundDetailsContext = createContext<{
  userId: string
  scoreboard?: PGAScoreboard | null
  roundStats?: GolfRoundStats | null
}>({ userId: '' })
