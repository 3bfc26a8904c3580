export { MatchHistoryRowUIModel } from './match-history-row'
export {
  MiniStatCardModel,
  NoStatsModel,
  StatsCardModel,
  StatsCardUIModel,
  StatsCardUIRankModel,
  StatsCardUIStatModel,
} from './stats-card'
export {
  SafeTolvaImageModel,
  SafeTolvaTextModel,
  SeparatedTextModel,
  SeparatedTextSeparatorModel,
  TolvaImageModel,
  TolvaTextModel,
} from './text-and-image'
