export const roundDetails = {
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
}
