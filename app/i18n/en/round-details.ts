export const roundDetails = {
  roundDetails: 'Round Details',
  scoreboard: '',
  roundStats: '',
  roundStatResults: 'Round Stat Results',
  scoring: 'Scoring',
  courseConditions: 'Course Conditions',
  pos: '',
  playerName: 'PLAYER NAME',
  score: 'SCORE',
  noImage: 'No Image',
  gameModeNotSupported: 'Tolva currently does not support\nthis game mode',
}
