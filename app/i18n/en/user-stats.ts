export const userStats = {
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
}
