const HOUR = 60
const DAY = 24 * HOUR

/** Whose scores count together. */
export type Side = 'solo' | 'team' | 'community' | 'public-team' | 'all-participants'

export interface StructureSeed {
  id: string
  type: 'challenge' | 'streak-challenge' | 'leaderboard'
  side: Side
  title: string
  subTitle?: string
  /** The score or the length of a streak to reach, or the number of places that win something. */
  goal: number
  period?: 'day' | 'week'
  /** Minutes after the start of the event, if it has a time of its own. */
  from?: number
  to?: number
  isLocked?: boolean
  /** Ranks only players who represent the same community as the viewer. */
  isWithinCommunity?: boolean
  /** How the games are to be set up. */
  settings?: Record<string, string>
}

interface ContestSeed {
  /** What is counted. */
  counts: string
  structures: StructureSeed[]
}

/** What people do in the events, by the event's id. */
export const contestSeeds: Record<string, ContestSeed> = {
  'event-long-run': {
    counts: 'Wins',
    structures: [
      { id: 'long-run-wins', type: 'leaderboard', side: 'solo', title: 'Win more than the others', goal: 10 },
      {
        id: 'long-run-solo',
        type: 'challenge',
        side: 'solo',
        title: 'Win 50 matches',
        goal: 50,
        settings: { Mode: 'Competitive', Map: 'Any', Party: 'Up to five' },
      },
      {
        id: 'long-run-together',
        type: 'challenge',
        side: 'all-participants',
        title: 'Win 2,500 matches together',
        goal: 2500,
      },
      {
        id: 'long-run-streak',
        type: 'streak-challenge',
        side: 'solo',
        title: 'Win a match three nights in a row',
        goal: 3,
        period: 'day',
      },
      {
        id: 'long-run-last-night',
        type: 'challenge',
        side: 'solo',
        title: 'Win 10 matches in the last night',
        goal: 10,
        from: 2 * DAY,
        to: 3 * DAY,
        isLocked: true,
      },
    ],
  },
  'event-two-sides': {
    counts: 'Points',
    structures: [
      { id: 'two-sides-points', type: 'leaderboard', side: 'public-team', title: 'Defend your side', goal: 1 },
      { id: 'two-sides-goal', type: 'challenge', side: 'public-team', title: '1,000 points for your side', goal: 1000 },
    ],
  },
  'event-open-season': {
    counts: 'Points',
    structures: [
      {
        id: 'open-season-points',
        type: 'leaderboard',
        side: 'community',
        title: 'Carry your community to the top',
        goal: 1,
      },
      {
        id: 'open-season-best',
        type: 'leaderboard',
        side: 'solo',
        title: 'Be among the ten best of your community',
        goal: 10,
        isWithinCommunity: true,
      },
      {
        id: 'open-season-goal',
        type: 'challenge',
        side: 'community',
        title: '100,000 points for your community',
        goal: 100_000,
      },
      {
        id: 'open-season-streak',
        type: 'streak-challenge',
        side: 'solo',
        title: 'Score every day for two weeks',
        goal: 14,
        period: 'day',
      },
    ],
  },
  'event-spring-cup': {
    counts: 'Houses',
    structures: [
      { id: 'spring-cup-houses', type: 'leaderboard', side: 'solo', title: 'Build the finest houses', goal: 3 },
      { id: 'spring-cup-house', type: 'challenge', side: 'solo', title: 'Finish one house', goal: 1 },
    ],
  },
  'event-duo-night': {
    counts: 'Wins',
    structures: [
      { id: 'duo-night-wins', type: 'leaderboard', side: 'team', title: 'Win more rounds than other duos', goal: 3 },
      { id: 'duo-night-rounds', type: 'challenge', side: 'team', title: 'Win 8 rounds', goal: 8 },
    ],
  },
  'event-two-day-relay': {
    counts: 'Wins',
    structures: [
      { id: 'two-day-relay-wins', type: 'leaderboard', side: 'team', title: 'Win more than other teams', goal: 3 },
      { id: 'two-day-relay-goal', type: 'challenge', side: 'team', title: 'Win 200 matches as a team', goal: 200 },
    ],
  },
  'event-coffee-break-cup': {
    counts: 'Goals',
    structures: [
      { id: 'coffee-break-cup-goals', type: 'leaderboard', side: 'solo', title: 'Score before it is cold', goal: 3 },
    ],
  },
  'event-last-lap': {
    counts: 'Laps',
    structures: [
      { id: 'last-lap-laps', type: 'leaderboard', side: 'solo', title: 'Most laps', goal: 3 },
      { id: 'last-lap-goal', type: 'challenge', side: 'solo', title: 'Finish 20 laps', goal: 20 },
    ],
  },
  'event-winter-league': {
    counts: 'Wins',
    structures: [
      { id: 'winter-league-wins', type: 'leaderboard', side: 'solo', title: 'Be there at the end', goal: 3 },
      {
        id: 'winter-league-streak',
        type: 'streak-challenge',
        side: 'solo',
        title: 'Win a match in each of ten weeks',
        goal: 10,
        period: 'week',
      },
    ],
  },
}
