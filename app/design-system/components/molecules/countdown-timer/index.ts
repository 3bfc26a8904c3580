export { CountdownTimer } from './countdown-timer'
export {
  type CountdownTarget,
  CountdownUnits,
  type CountdownValues,
  getCountdownValuesForTimestamp,
} from './countdown-values'
export { type CountdownOptions, useCountdown } from './use-countdown'
