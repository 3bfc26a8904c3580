export { CountdownText } from './countdown-text'
export { EventCountdownText } from './event-countdown-text'
export * from './text-functions'
