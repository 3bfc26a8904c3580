import { MatchHistoryRowUIModel, MiniStatCardModel, StatsCardModel } from 'app/models/server-driven-ui'
import { PICTURE } from 'gallery/picture'
import { Sample } from 'gallery/sample'
import { MatchHistoryRow } from '../match-history-row'
import { GameStatCard } from './game-stat-card'
import { MiniStatCard } from './mini-stat-card'

const figures = [
  ['24.1', 'K/D'],
  ['61%', 'WINS'],
  ['112', 'DAMAGE'],
  ['48%', 'HEADSHOTS'],
  ['7', 'ACES'],
].map(([text, label]) => ({ stat: { text }, label: { text: label } }))

const row = {
  matchId: 'm',
  leftText: { text: '13 : 9' },
  middleColumn: [
    { texts: [{ text: 'Mirage' }, { text: 'Premier' }], separator: { type: 'dot' } },
    { texts: [{ text: '24 / 11 / 6' }] },
  ],
  rightText: { text: '1.42' },
  rightTextLabel: { text: 'RATING' },
}

export default () => (
  <>
    <Sample name="Four characters and five figures; one character, and something else than a rank">
      <GameStatCard
        data={StatsCardModel.read({
          backgroundImageUrl: PICTURE,
          title: { text: 'larkspur#EUW', leftImage: { imageUrl: PICTURE } },
          characterImageUrls: [PICTURE, PICTURE, PICTURE, PICTURE],
          stats: figures,
          rank: { image: { imageUrl: PICTURE }, stat: { text: 'Gold' }, label: { text: 'RANK' } },
        })}
      />
      <GameStatCard
        data={StatsCardModel.read({
          title: { text: 'A name that goes on and on until it meets the edge of the card' },
          characterImageUrls: [PICTURE],
          stats: figures.slice(0, 2),
          rightComponent: { type: 'tolva-cs2-premier-rating-banner', rating: 16969 },
        })}
      />
    </Sample>
    <Sample name="Highlights: a figure, a picture, a component" row>
      <MiniStatCard titleText="Most kills in one of the very many matches" statText="41" statLabelText="KILLS" />
      <MiniStatCard titleText="Best map" statImageUrl={PICTURE} statLabelText="Mirage" />
      <MiniStatCard
        {...MiniStatCardModel.read({ middleComponent: { type: 'tolva-cs2-premier-rating-banner', rating: 21000 } })}
        titleText="Peak"
      />
    </Sample>
    <Sample name="Rows of a history: on the golf course, with a colour and a picture, with a component">
      <MatchHistoryRow data={MatchHistoryRowUIModel.read(row)} />
      <MatchHistoryRow
        data={MatchHistoryRowUIModel.read({
          ...row,
          backgroundImage: PICTURE,
          backgroundColor: '#1F6F5C',
          images: [{ imageUrl: PICTURE, size: 40 }],
        })}
      />
      <MatchHistoryRow
        data={MatchHistoryRowUIModel.read({
          ...row,
          backgroundColor: '#7A2E3B',
          rightComponent: { type: 'tolva-cs2-premier-rating-banner', rating: 12000 },
        })}
      />
    </Sample>
  </>
)
