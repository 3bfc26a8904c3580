import type {
  AccuracyNode,
  KnownNode,
  MatchOverviewNode,
  PlayerEntry,
  PlayerOverviewNode,
  RatingBannerNode,
  TableNode,
  TableRow,
  TabRecord,
  TabViewNode,
  TolvaNode,
  ViewNode,
} from 'app/api/records/server-driven-ui'
import { palette } from 'app/theme/design-system'
import { isRecord } from 'app/utils/is-record'
import {
  boolean,
  free,
  listOf,
  mapOf,
  number,
  oneOf,
  orNull,
  plainModel,
  type Read,
  record,
  text,
} from '../helpers/plain-model'
import {
  FontPresetEnum,
  SafeTolvaImageModel,
  SafeTolvaTextModel,
  TolvaImageModel,
  TolvaTextModel,
} from './text-and-image'

/** Nodes of unknown types come from later versions: they stay unparsed, and render nothing. */
function readNode(value: unknown): TolvaNode {
  const { type } = isRecord(value) ? value : {}
  const isKnown = typeof type === 'string' && Object.hasOwn(nodes, type)
  return isKnown ? nodes[type as keyof typeof nodes].read(value) : (value as TolvaNode)
}

export const TolvaViewModel = plainModel(
  'TolvaView',
  record<ViewNode>({
    type: orNull(oneOf('tolva-view'), 'tolva-view'),
    flex: orNull(number),
    flexGrow: orNull(number),
    flexShrink: orNull(number),
    flexDirection: orNull(oneOf('row', 'column', 'row-reverse', 'column-reverse')),
    justifyContent: orNull(oneOf('space-between', 'space-around', 'center', 'flex-start', 'flex-end')),
    alignItems: orNull(oneOf('flex-start', 'flex-end', 'center', 'stretch', 'baseline')),
    absoluteFill: orNull(boolean),
    style: free,
    children: listOf(readNode),
  }),
)

export const TolvaStationaryTabViewModel = plainModel(
  'TolvaStationaryTabView',
  record<TabViewNode>({
    type: oneOf('tolva-stationary-tab-view'),
    tabs: listOf(
      record<TabRecord>({
        titleText: orNull(text, ''),
        titleTx: orNull(text, ''),
        titleTxOptions: free,
        topContent: readNode,
        bottomContent: readNode,
      }),
    ),
  }),
)

export const TolvaMatchOverviewModel = plainModel(
  'TolvaMatchOverview',
  record<MatchOverviewNode>({
    type: oneOf('tolva-match-overview'),
    backgroundImage: SafeTolvaImageModel,
    primaryFontColor: orNull(text, palette.white),
    secondaryFontColor: orNull(text, palette.white),
    primaryFontPreset: orNull(FontPresetEnum, 'SUBBODY_BOLD'),
    secondaryFontPreset: orNull(FontPresetEnum, 'TINY_BOOK'),
    leftImage: SafeTolvaImageModel,
    leftTopText: SafeTolvaTextModel,
    leftBottomText: SafeTolvaTextModel,
    matchTime: SafeTolvaTextModel,
    matchDuration: SafeTolvaTextModel,
    team1Name: SafeTolvaTextModel,
    team1Score: SafeTolvaTextModel,
    team2Name: SafeTolvaTextModel,
    team2Score: SafeTolvaTextModel,
  }),
)

export const TolvaPlayerOverviewModel = plainModel(
  'TolvaPlayerOverview',
  record<PlayerOverviewNode>({
    type: oneOf('tolva-player-overview'),
    playerDataKey: orNull(text, ''),
    playerData: mapOf(
      record<PlayerEntry>({
        leftImage: SafeTolvaImageModel,
        leftTopText: SafeTolvaTextModel,
        leftBottomText: SafeTolvaTextModel,
        rightComponent: readNode,
        stats: listOf(record({ topText: SafeTolvaTextModel, bottomText: SafeTolvaTextModel })),
      }),
    ),
    backgroundColors: listOf(text),
    style: free,
  }),
)

export const TolvaCS2PremierRatingBannerModel = plainModel(
  'TolvaCS2PremierRatingBanner',
  record<RatingBannerNode>({ type: oneOf('tolva-cs2-premier-rating-banner'), rating: orNull(number, 0) }),
)

const readRowType: Read<TableRow['type']> = oneOf('header', 'row')

export const TolvaTableModel = plainModel(
  'TolvaTable',
  record<TableNode>({
    type: oneOf('tolva-table'),
    columns: listOf(TolvaViewModel.read),
    rows: listOf(
      record<TableRow>({ id: orNull(text, ''), type: readRowType, cells: listOf(readNode), style: orNull(free, {}) }),
    ),
    style: free,
    rowStyle: orNull(free, {}),
    headerStyle: orNull(free, {}),
    selectedRowIdKey: orNull(text, ''),
    canSelectRows: orNull(boolean, false),
    selectedRowBorderColor: orNull(text, palette.cautionYellow),
  }),
)

export const TolvaThreePartAccuracyModel = plainModel(
  'TolvaThreePartAccuracy',
  record<AccuracyNode>({
    type: oneOf('tolva-three-part-accuracy'),
    accuracies: listOf(number),
    fontPreset: orNull(FontPresetEnum),
    highlightedFontPreset: orNull(FontPresetEnum),
    textColor: orNull(text),
    highlightedTextColor: orNull(text),
    imageColor: orNull(text),
    highlightedImageColor: orNull(text),
  }),
)

const nodes: Record<NonNullable<KnownNode['type']>, { read: Read<KnownNode> }> = {
  'tolva-view': TolvaViewModel,
  'tolva-text': TolvaTextModel,
  'tolva-image': TolvaImageModel,
  'tolva-stationary-tab-view': TolvaStationaryTabViewModel,
  'tolva-match-overview': TolvaMatchOverviewModel,
  'tolva-player-overview': TolvaPlayerOverviewModel,
  'tolva-cs2-premier-rating-banner': TolvaCS2PremierRatingBannerModel,
  'tolva-table': TolvaTableModel,
  'tolva-three-part-accuracy': TolvaThreePartAccuracyModel,
}

/** A piece of a page as the server describes it. */
export const TolvaComponentModel = plainModel('TolvaComponent', readNode)
