export { MatchHistoryRow } from './match-history-row'
