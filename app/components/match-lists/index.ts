export type { FilterRowEntry } from './filter-row'
export { toChosenFilters, toFilterEntries } from './match-filters'
export { MatchRows } from './match-rows'
export { RoundHistoryHighlights } from './round-history-highlights'
