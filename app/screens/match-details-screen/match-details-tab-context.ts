import type { LoadState } from 'app/utils/load-state'
import { createContext } from 'react'

interface Part {
  state: LoadState
  reload: () => unknown
}

const unloaded: Part = { state: undefined, reload: () => {} }

/** What the screen shares with its tabs. */
export const MatchDetailsTabContext = createContext({
  gameId: '',
  matchId: '' as string | number,
  userId: '',
  /** A user id or, for players without an account, their id in the game. */
  selectedUserId: '',
  setSelectedUserId: (_id: string) => {},
  selectedTimelineRound: 0,
  scoreboard: unloaded,
  timeline: unloaded,
})
