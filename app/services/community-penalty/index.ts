export { usePenaltyNotice } from './use-penalty-notice'
