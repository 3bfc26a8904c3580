import type { FontPreset } from 'app/theme/typography'
import type { Pagination, ServerDate } from './common'
import type { ShareObject } from './share-object'

/** A server-driven component as received, before it is parsed. */
export type ServerDrivenNode = Record<string, unknown>

type Texts = Record<string, string>
type Direction = 'row' | 'column' | 'row-reverse' | 'column-reverse'

export interface ViewNode {
  type?: 'tolva-view' | null
  flex?: number | null
  flexGrow?: number | null
  flexShrink?: number | null
  flexDirection?: Direction | null
  justifyContent?: 'space-between' | 'space-around' | 'center' | 'flex-start' | 'flex-end' | null
  alignItems?: 'flex-start' | 'flex-end' | 'center' | 'stretch' | 'baseline' | null
  absoluteFill?: boolean | null
  style?: unknown
  children?: TolvaNode[]
}

export interface ImageNode {
  type?: 'tolva-image' | null
  imageUrl?: string | null
  /** Set if the picture conveys a value, such as a game. */
  accessibilityLabel?: string | null
  /** Width and height. */
  size?: number | null
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'repeat' | 'center' | null
  style?: unknown
  withAspectRatio?: boolean | null
}

export interface TextNode {
  type?: 'tolva-text' | null
  text?: string | null
  tx?: string | null
  txOptions?: Texts | null
  /** Shown instead of a text. */
  timestamp?: ServerDate | null
  timestampFormat?: string | null
  fontPreset?: FontPreset | null
  /** A colour, not a key of the palette. */
  color?: string | null
  style?: unknown
  leftImage?: ImageNode | null
  rightImage?: ImageNode | null
  numberOfLines?: number | null
  containerStyle?: unknown
  maxFontSizeMultiplier?: number | null
}

export interface TabRecord {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: unknown
  topContent?: TolvaNode
  bottomContent?: TolvaNode
}

export interface TabViewNode {
  type: 'tolva-stationary-tab-view'
  tabs?: TabRecord[]
}

export interface MatchOverviewNode {
  type: 'tolva-match-overview'
  backgroundImage?: ImageNode | null
  primaryFontColor?: string | null
  secondaryFontColor?: string | null
  primaryFontPreset?: FontPreset | null
  secondaryFontPreset?: FontPreset | null
  leftImage?: ImageNode | null
  leftTopText?: TextNode | null
  leftBottomText?: TextNode | null
  matchTime?: TextNode | null
  matchDuration?: TextNode | null
  team1Name?: TextNode | null
  team1Score?: TextNode | null
  team2Name?: TextNode | null
  team2Score?: TextNode | null
}

export interface PlayerEntry {
  leftImage?: ImageNode | null
  leftTopText?: TextNode | null
  leftBottomText?: TextNode | null
  rightComponent?: TolvaNode
  stats?: { topText?: TextNode | null; bottomText?: TextNode | null }[]
}

export interface PlayerOverviewNode {
  type: 'tolva-player-overview'
  /** Key in the page's state whose value selects the player to show. */
  playerDataKey?: string | null
  playerData?: Record<string, PlayerEntry>
  backgroundColors?: string[]
  style?: unknown
}

export interface RatingBannerNode {
  type: 'tolva-cs2-premier-rating-banner'
  rating?: number | null
}

export interface TableRow {
  id?: string | null
  type: 'header' | 'row'
  cells?: TolvaNode[]
  style?: unknown
}

export interface TableNode {
  type: 'tolva-table'
  /** Each column lays out its cell in every row. */
  columns?: ViewNode[]
  rows?: TableRow[]
  style?: unknown
  rowStyle?: unknown
  headerStyle?: unknown
  /** The key of the page's state that holds the id of the selected row. */
  selectedRowIdKey?: string | null
  canSelectRows?: boolean | null
  selectedRowBorderColor?: string | null
}

export interface AccuracyNode {
  type: 'tolva-three-part-accuracy'
  /** Percentages for head, torso and legs. */
  accuracies?: number[]
  fontPreset?: FontPreset | null
  highlightedFontPreset?: FontPreset | null
  textColor?: string | null
  highlightedTextColor?: string | null
  imageColor?: string | null
  highlightedImageColor?: string | null
}

/** A component of a type that this version supports. */
export type KnownNode =
  | ViewNode
  | TextNode
  | ImageNode
  | TabViewNode
  | MatchOverviewNode
  | PlayerOverviewNode
  | RatingBannerNode
  | TableNode
  | AccuracyNode

/** Components of other types come from later versions, and render nothing. */
export type TolvaNode = KnownNode | null | undefined

export interface SeparatedTextRecord {
  texts?: TextNode[] | null
  /** Props shared by all texts. */
  textProps?: TextNode | null
  /** A dot if `type` is "dot", otherwise a space. */
  separator?: { type?: string | null; color?: string | null; size?: number | null; style?: Texts | null } | null
}

export interface ShareAction {
  type: 'tolva-share-action'
  data?: ShareObject | null
}

export interface NavigationBarRecord {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: Texts
  titleComponent?: TolvaNode
  rightIcon?: string | null
  /** Null leaves the icon its own colours. */
  rightIconColor?: string | null
  rightIconSize?: number | null
  onRightPress?: ShareAction | null
}

/** A whole page. */
export interface ServerDrivenScreenRecord {
  /** What its components share, such as the selected player. */
  state?: Record<string, unknown>
  component?: TolvaNode
  navigationBar?: NavigationBarRecord
}

export interface StatsCardRecord {
  type?: string | null
  game_id?: string | null
  backgroundImageUrl?: string | null
  title?: TextNode | null
  /** The first is the large one. */
  characterImageUrls?: string[] | null
  /** Names of the characters, by picture URL. */
  pictureNames?: Record<string, string>
  stats?: { stat?: TextNode | null; label?: TextNode | null }[] | null
  rank?: { image?: ImageNode | null; stat?: TextNode | null; label?: TextNode | null } | null
  /** In place of the rank. */
  rightComponent?: TolvaNode
}

/** For a game without statistics. */
export interface NoStatsRecord {
  /** "no-stats" */
  type?: string
  gameName?: string | null
  backgroundImgUrl?: string | null
  message?: string | null
}

export interface MiniStatCardRecord {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: Texts
  middleComponent?: TolvaNode
  statText?: string | null
  statTx?: string | null
  statTxOptions?: Texts
  statImageUrl?: string | null
  statLabelText?: string | null
  statLabelTx?: string | null
  statLabelTxOptions?: Texts
  bottomComponent?: TolvaNode
}

export interface MatchHistoryRowRecord {
  matchId: string
  timestamp?: ServerDate | null
  type?: string | null
  filterTypes?: Texts | null
  backgroundImage?: string | null
  /** "#RRGGBB" */
  backgroundColor?: string | null
  leftComponent?: TolvaNode
  images?: ImageNode[] | null
  leftText?: TextNode | null
  middleColumn?: SeparatedTextRecord[] | null
  rightText?: TextNode | null
  rightTextLabel?: TextNode | null
  rightComponent?: TolvaNode
  containerStyle?: unknown
}

/** For each filter: option labels to option ids. */
export type MatchFilters = Record<string, Record<string, number>>

export interface MatchHistoryHighlightsRecord {
  titleText?: string | null
  titleTx?: string | null
  titleTxOptions?: unknown
  highlights?: MiniStatCardRecord[] | null
}

export interface MatchHistoryRowsRecord {
  filters?: MatchFilters
  filterTitleMap?: Texts
  rows?: MatchHistoryRowRecord[] | null
  pagination?: Pagination | null
}
