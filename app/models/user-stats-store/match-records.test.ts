import { UserMatchModel } from './match-records'

const fields = {
  gameMode: 'Ranked',
  rankIconUrl: '',
  characterImgUrl: '',
  mapImgUrl: '',
  kills: 1,
  deaths: 2,
  assists: 3,
  win: true,
  ranked: true,
  matchDuration: '30m',
}
const rounds = { score: 1200, roundsWon: 13, roundsLost: 7 }
const teams = { teamKills: 30, enemyTeamKills: 20 }

test.each([
  ['a shooter’s, though it counts teams, too', { matchId: 'm', ...rounds, ...teams }, { actName: '' }],
  ['a strategy game’s, by its number', { matchId: 4, ...rounds, ...teams }, { matchId: 4, goldEarned: 0 }],
  ['a strategy game’s, without rounds', { matchId: 'm', ...teams }, { goldEarned: 0, timestamp: null }],
  ['nobody’s', { matchId: 4, ...rounds }, undefined],
])('a match is %s', (_, given, expected) => {
  const read = () => UserMatchModel.read({ ...fields, ...given })
  if (expected) expect(read()).toMatchObject(expected)
  else expect(read).toThrow()
})
