export { CountdownText, type CountdownTextProps } from './countdown-text'
export * from './text-functions'
