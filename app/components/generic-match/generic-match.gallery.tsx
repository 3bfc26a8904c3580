import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { GenericMatch } from './generic-match'

const match = {
  gameMode: 'Competitive',
  rankIconUrl: PICTURE,
  mapImgUrl: PICTURE,
  characterImgUrl: PICTURE,
  kills: 21,
  deaths: 9,
  assists: 4,
  ranked: true,
  timestamp: Date.UTC(2026, 4, 17),
  matchDuration: '32m',
}

export default () => (
  <Sample name="Won, lost, and one of another game">
    <GenericMatch
      item={{ ...match, matchId: '1', win: true, score: 1200, roundsWon: 13, roundsLost: 7 }}
      gameId="valorant-id"
    />
    <GenericMatch
      item={{ ...match, matchId: '2', win: false, score: 0, roundsWon: 9, roundsLost: 13 }}
      gameId="valorant-id"
    />
    <GenericMatch
      item={{ ...match, matchId: 3, win: true, goldEarned: 11500, teamKills: 32, enemyTeamKills: 18 }}
      gameId="league-of-legends-id"
    />
  </Sample>
)
