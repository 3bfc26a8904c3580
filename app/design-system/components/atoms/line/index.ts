export * from './line'
