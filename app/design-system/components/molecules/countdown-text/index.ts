export { CountdownText } from './countdown-text'
export * from './text-functions'
