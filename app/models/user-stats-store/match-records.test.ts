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
  ['with rounds is a shooter’s, even with team kills', { matchId: 'm', ...rounds, ...teams }, { actName: '' }],
  ['with a numeric id is a strategy game’s', { matchId: 4, ...rounds, ...teams }, { matchId: 4, goldEarned: 0 }],
  ['without rounds is a strategy game’s', { matchId: 'm', ...teams }, { goldEarned: 0, timestamp: null }],
  ['with a numeric id, but no team kills, is refused', { matchId: 4, ...rounds }, undefined],
])('a match %s', (_, given, expected) => {
  const read = () => UserMatchModel.read({ ...fields, ...given })
  if (expected) expect(read()).toMatchObject(expected)
  else expect(read).toThrow()
})
