import type { MiniStatCardRecord, NoStatsRecord, StatsCardRecord } from 'app/api/records/server-driven-ui'
import { isRecord } from 'app/utils/is-record'
import { listOf, mapOf, orNull, plainModel, record, text } from '../helpers/plain-model'
import { SafeTolvaImageModel, SafeTolvaTextModel } from './text-and-image'
import { TolvaComponentModel } from './tolva-component'

export const StatsCardUIStatModel = plainModel(
  'StatsCardUIStat',
  record<NonNullable<StatsCardRecord['stats']>[number]>({ stat: SafeTolvaTextModel, label: SafeTolvaTextModel }),
)

export const StatsCardUIRankModel = plainModel(
  'StatsCardUIRank',
  record<NonNullable<StatsCardRecord['rank']>>({
    image: SafeTolvaImageModel,
    stat: SafeTolvaTextModel,
    label: SafeTolvaTextModel,
  }),
)

export const StatsCardModel = plainModel(
  'StatsCard',
  record<StatsCardRecord>({
    type: orNull(text, 'stat-card'),
    game_id: orNull(text, null),
    backgroundImageUrl: orNull(text),
    title: SafeTolvaTextModel,
    characterImageUrls: orNull(listOf(text), []),
    pictureNames: mapOf(text),
    stats: orNull(listOf(StatsCardUIStatModel.read), []),
    rank: orNull(StatsCardUIRankModel.read, StatsCardUIRankModel.read({})),
    rightComponent: TolvaComponentModel.read,
  }),
)

export const NoStatsModel = plainModel(
  'NoStatsModel',
  record<NoStatsRecord>({
    type: (value = 'no-stats') => text(value),
    gameName: orNull(text, ''),
    backgroundImgUrl: orNull(text, ''),
    message: orNull(text, ''),
  }),
)

/** A card on a profile: a game's statistics, or a note that there are none. */
export const StatsCardUIModel = plainModel('StatsCardUI', (value) =>
  isRecord(value) && value.type === 'no-stats' ? NoStatsModel.read(value) : StatsCardModel.read(value),
)

export const MiniStatCardModel = plainModel(
  'MiniStatCard',
  record<MiniStatCardRecord>({
    titleText: orNull(text),
    titleTx: orNull(text),
    titleTxOptions: mapOf(text),
    middleComponent: TolvaComponentModel.read,
    statText: orNull(text),
    statTx: orNull(text),
    statTxOptions: mapOf(text),
    statImageUrl: orNull(text),
    statLabelText: orNull(text),
    statLabelTx: orNull(text),
    statLabelTxOptions: mapOf(text),
    bottomComponent: TolvaComponentModel.read,
  }),
)
