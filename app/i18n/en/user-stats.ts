export const userStats = {
  avgKda: '',
  avgScore: '',
  avgEcon: '',
  ultGame: '',
  firstBlood: '',
  aces: '',
  rank: '',
  creep: '',
  towers: '',
  wardScore: '',
  pentas: '',
  kda: '',
}
