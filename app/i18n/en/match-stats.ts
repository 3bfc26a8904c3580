export const matchStats = {
  userStats: {
    avgKda: 'AVG. KDA',
    avgScore: 'AVG SCORE',
    avgEcon: 'AVG ECON',
    ultGame: 'ULT / GAME',
    firstBlood: 'FIRST BLOOD',
    aces: 'ACES',
    rank: 'RANK',
    creep: 'CREEP',
    towers: 'TOWERS',
    wardScore: 'WARD SCORE',
    pentas: 'PENTAS',
    kda: 'KDA',
  },

  userMatchHistory: {
    title: 'Match History',
    types: 'Types',
    filterBy: 'Filter by',
    topAgent: 'TOP AGENT',
    damageAccuracy: 'DAMAGE ACCURACY',
    topGameMode: 'TOP GAME MODE',
    lastMatches: 'last {{count}} matches',
    act: 'Act',
  },

  matchDetails: {
    backTitle: 'Back',
    title: 'Match Details',
    ownTeam: 'Own team',
    otherTeam: 'Other team',
    minions: 'MINIONS',
    gold: 'GOLD',
    highlights: 'HIGHLIGHTS',
  },

  roundHistory: {
    roundHistory: 'Round History',
    highlights: 'Highlights',
  },

  roundDetails: {
    roundDetails: 'Round Details',
    scoreboard: 'Scoreboard',
    roundStats: 'Round Stats',
    roundStatResults: 'Round Stat Results',
    scoring: 'Scoring',
    courseConditions: 'Course Conditions',
    pos: 'POS',
    playerName: 'PLAYER NAME',
    score: 'SCORE',
    noImage: 'No Image',
    gameModeNotSupported: 'Tolva currently does not support\nthis game mode',
  },
}
