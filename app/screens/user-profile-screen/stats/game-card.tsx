import type { LolStatsRecord, ValorantStatsRecord } from 'app/api/records/match-stats'
import { GameStatCard } from 'app/design-system/components/organisms/stat-cards'
import type { TxKey } from 'app/i18n/translate'
import { useStores } from 'app/models/root-store/root-store-context'
import { observer } from 'mobx-react-lite'

type Figure = [value: string, label: TxKey]

const whole = (value: number) => String(Math.round(value))
/** Zero becomes a dash, since unknown figures are zero too. */
const orDash = (value: number) => (value > 0 ? whole(value) : '-')

const valorantFigures = (item: ValorantStatsRecord): Figure[] => [
  [[item.avgKills, item.avgDeaths, item.avgAssists].map(whole).join('/'), 'userStats.avgKda'],
  [orDash(item.ultsPerGame), 'userStats.ultGame'],
  [orDash(item.avgScore), 'userStats.avgScore'],
  [orDash(item.firstBloodCount), 'userStats.firstBlood'],
  [orDash(item.avgEcon), 'userStats.avgEcon'],
  [orDash(item.aceCount), 'userStats.aces'],
]

const lolFigures = (item: LolStatsRecord): Figure[] => [
  [[item.avgKills, item.avgDeaths, item.avgAssists].map(orDash).join('/'), 'userStats.kda'],
  [orDash(item.avgCreep), 'userStats.creep'],
  [orDash(item.totalTowerKills), 'userStats.towers'],
  [orDash(item.totalFirstBloods), 'userStats.firstBlood'],
  [orDash(item.avgWardScore), 'userStats.wardScore'],
  [orDash(item.totalPentaKills), 'userStats.pentas'],
]

/** The statistics of a game whose card the app lays out itself. */
export const GameCard = observer(function GameCard({ item }: { item: ValorantStatsRecord | LolStatsRecord }) {
  const { gameStore } = useStores()
  const game = gameStore.games.find(({ id }) => id === item.game_id)
  const icon = { imageUrl: game?.img_src, accessibilityLabel: game?.name, style: { borderRadius: 6 } }
  const isValorant = item.game_id === 'valorant-id'
  const figures = isValorant ? valorantFigures(item) : lolFigures(item)
  const pictures = isValorant
    ? [item.playerCardImgUrl]
    : [item.character1ImgUrl, item.character2ImgUrl, item.character3ImgUrl]
  return (
    <GameStatCard
      data={{
        backgroundImageUrl: item.backgroundImgUrl,
        title: { text: item.gamerName, leftImage: icon },
        characterImageUrls: pictures.filter((url) => url !== null),
        pictureNames: item.pictureNames,
        stats: figures.map(([text, tx]) => ({ stat: { text }, label: { tx } })),
        rank: {
          image: { imageUrl: item.rankImgUrl, accessibilityLabel: item.pictureNames?.[item.rankImgUrl ?? ''] },
          label: { tx: 'userStats.rank' },
        },
      }}
    />
  )
})
